/*
 * Hands texts and files to the phone's share sheet; what became of a text is dropped.
 */
import { shareAsync } from 'expo-sharing';
import { Share as ShareSheet } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  shareText: async (text) => void (await ShareSheet.share({ message: text })),
  shareFile: (uri, mimeType) => shareAsync(uri, { mimeType }),
};
