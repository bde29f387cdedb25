import { AudioManager } from 'react-native-audio-api';
import type { Headphones } from './types';

// The module names common outputs, and gives others by Android's number: USB headset, hearing aid,
// Bluetooth LE headset.
const WORN = /^(Wired|Bluetooth)|^Other \((22|23|26)\)$/;

export const headphones: Headphones = {
  async isConnected() {
    const { availableOutputs } = await AudioManager.getDevicesInfo();
    return availableOutputs.some(({ category }) => WORN.test(category));
  },
};
