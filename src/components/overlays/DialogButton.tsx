import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '../Button';

/** A small button that takes its share of the row in which it stands. */
export const DialogButton = (props: Omit<ButtonProps, 'size'>) => (
  <Button {...props} size="small" style={[styles.share, props.style]} />
);

const styles = StyleSheet.create({ share: { flexGrow: 1, flexShrink: 1, flexBasis: 0 } });
