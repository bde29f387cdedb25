/*
 * Opens addresses and reads the starting one through React Native's `Linking`.
 */
import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  open: async (address) => void (await Linking.openURL(address)),
  initial: () => Linking.getInitialURL(),
};
