/*
 * Shows a picture whose optional caption is used twice, as the alternative text and, unless empty,
 * as a line below it.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { Text } from '@/components/text';

import type { StepPropsOf } from './stepProps';

export const IllustrationStepView = ({ step, styles }: StepPropsOf<'illustration'>) => (
  <View style={styles.step}>
    <Image source={step.image} style={styles.picture} contentFit="cover" alt={step.caption} />
    {step.caption ? <Text style={styles.caption}>{step.caption}</Text> : null}
  </View>
);
