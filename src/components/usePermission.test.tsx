import { act, renderHook } from '@testing-library/react-native';

import { permissions } from '@/platform/permissions/permissions';
import type { PermissionState } from '@/platform/permissions/types';
import { type PermissionType, usePermissionGuideStore } from '@/stores/permissionGuideStore';

import { usePermission } from './usePermission';

jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { get: jest.fn(), ask: jest.fn(), openSettings: jest.fn() },
}));
const device = jest.mocked(permissions);

const state = (granted: boolean, canAskAgain: boolean, undetermined = false): PermissionState => ({
  granted,
  canAskAgain,
  undetermined,
});
const GRANTED = state(true, true);
const REFUSED = state(false, true);
const BLOCKED = state(false, false);
const NEW = state(false, true, true);

interface Case {
  type?: PermissionType;
  before: PermissionState;
  /** The answer to the guide; without one no guide may show. */
  guide?: boolean;
  answer?: PermissionState;
  status: string;
  opensSettings?: boolean;
}

it.each<[string, Case]>([
  ['needs no guide for what is granted', { before: GRANTED, status: 'granted' }],
  ['asks nothing after a refused guide', { before: NEW, guide: false, status: 'undetermined' }],
  ['asks again', { before: REFUSED, guide: true, answer: GRANTED, status: 'granted' }],
  ['keeps a refusal', { before: NEW, guide: true, answer: REFUSED, status: 'denied' }],
  [
    'leads to the settings when it can ask no more',
    { before: BLOCKED, guide: true, status: 'blocked', opensSettings: true },
  ],
  ['leaves the settings closed if told so', { before: BLOCKED, guide: false, status: 'blocked' }],
  [
    'always asks for the microphone',
    { type: 'microphone', before: BLOCKED, guide: true, answer: BLOCKED, status: 'blocked' },
  ],
])('%s', async (_, { type = 'camera', before, guide, answer, status, opensSettings = false }) => {
  jest.clearAllMocks();
  device.get.mockResolvedValue(before);
  device.ask.mockResolvedValue(answer ?? GRANTED);
  const { result } = renderHook(() => usePermission(type));
  let isGranted: boolean | undefined;
  await act(async () => {
    void result.current.request().then((granted) => (isGranted = granted));
  });
  const shown = usePermissionGuideStore.getState();
  expect(shown.permissionType).toBe(guide === undefined ? null : type);
  await act(async () => (guide ? shown.confirm() : shown.cancel()));
  expect(isGranted).toBe(status === 'granted');
  expect(result.current.status).toBe(status);
  expect(device.ask).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(device.openSettings).toHaveBeenCalledTimes(opensSettings ? 1 : 0);
});
