import type { Theme } from './theme';

/** Makes a style table once for each theme, however many rows of a list ask for it. */
export function perTheme<Styles>(create: (theme: Theme) => Styles): (theme: Theme) => Styles {
  const tables = new WeakMap<Theme, Styles>();
  return (theme) => {
    let styles = tables.get(theme);
    if (!styles) tables.set(theme, (styles = create(theme)));
    return styles;
  };
}
