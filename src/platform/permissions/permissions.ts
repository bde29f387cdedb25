/*
 * Puts camera, photo and microphone permissions behind one pair of calls. `QUESTIONS` picks the
 * library functions for a kind, and `stateOf` reduces their answers to the three flags that
 * callers see.
 */
import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library/legacy';
import { Linking } from 'react-native';
import type { PermissionKind, Permissions, PermissionState } from './types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  status: string;
}
const QUESTIONS: Record<PermissionKind, { get(): Promise<Answer>; ask(): Promise<Answer> }> = {
  camera: { get: getCameraPermissionsAsync, ask: requestCameraPermissionsAsync },
  photos: {
    // False means not write-only, so reading is covered, and 'photo' leaves out other media. `ask`
    // passes the same arguments, so both speak of the same permission.
    get: () => getPermissionsAsync(false, ['photo']),
    ask: () => requestPermissionsAsync(false, ['photo']),
  },
  microphone: { get: getRecordingPermissionsAsync, ask: requestRecordingPermissionsAsync },
};
const stateOf = ({ granted, canAskAgain, status }: Answer): PermissionState => ({
  granted,
  canAskAgain,
  undetermined: status === 'undetermined',
});

export const permissions: Permissions = {
  get: async (kind) => stateOf(await QUESTIONS[kind].get()),
  ask: async (kind) => stateOf(await QUESTIONS[kind].ask()),
  openSettings: () => Linking.openSettings(),
};
