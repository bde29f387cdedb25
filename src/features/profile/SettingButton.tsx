/*
 * Wraps SettingCard in a Tappable so that the whole card can be pressed. Props it does not use
 * itself go on to the card, and the title also names the button for assistive technology.
 */
import type { ReactNode } from 'react';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Tappable } from '@/components/Tappable';

import { SettingCard, type SettingCardProps } from './SettingCard';

/**
 * The card requires children; they are taken out here and declared again as optional, because the
 * chevron fills the place when they are undefined or null.
 */
interface SettingButtonProps extends Omit<SettingCardProps, 'children'> {
  onPress(): void;
  isDisabled?: boolean;
  /** In place of the chevron at the right end. */
  children?: ReactNode;
}

/** A setting that leads on, or does something. */
export const SettingButton = ({
  onPress,
  isDisabled = false,
  children,
  ...card
}: SettingButtonProps) => (
  <Tappable aria-label={card.title} disabled={isDisabled} onPress={onPress}>
    <SettingCard {...card}>
      {children ?? (
        <Icon
          name={IconNames.right}
          size={20}
          color={card.theme.colors.text.secondary}
          style={card.styles.chevron}
        />
      )}
    </SettingCard>
  </Tappable>
);
