import type { ComponentType } from 'react';

import type { PlainTextKey } from '@/i18n';
import type { AppScreens, ScreenName } from '@/navigation/screens';

import type { IconName } from './icons/Icon';
import { lazyView } from './lazyView';

type OpenableScreen = {
  [Name in ScreenName]: undefined extends AppScreens[Name] ? Name : never;
}[ScreenName];

/** A card on the first page, for a screen that nothing else opens. It shows once the screen exists. */
export interface WayIn {
  group: 'learn' | 'talk' | 'progress';
  screen: OpenableScreen;
  icon: IconName;
  title: PlainTextKey;
  text: PlainTextKey;
}

export interface Feature {
  readonly screens: Partial<Record<ScreenName, ComponentType>>;
  readonly waysIn: readonly WayIn[];
  /** Lets its screens open without a pause; for whoever shows something of the feature already. */
  prefetch(): void;
}

type ViewsOf<Name extends ScreenName> = { readonly [N in Name as `${N}Screen`]: ComponentType };

/**
 * What a feature adds to the application. Its code is fetched when its first screen opens: `load` gives the
 * module that has the view of a screen "Learn" as `LearnScreen`.
 */
export function defineFeature<Name extends ScreenName = never>({
  load,
  screens = [],
  waysIn = [],
}: {
  load?: () => Promise<ViewsOf<Name>>;
  screens?: readonly Name[];
  waysIn?: readonly WayIn[];
}): Feature {
  const toView = (name: Name) =>
    lazyView<object>(async () => {
      const views = (await load!()) as Record<string, ComponentType>;
      return { default: views[`${name}Screen`]! };
    });
  const views = screens.map((name) => [name, toView(name)] as const);
  return {
    screens: Object.fromEntries(views),
    waysIn,
    prefetch: () => views.forEach(([, view]) => view.prefetch()),
  };
}
