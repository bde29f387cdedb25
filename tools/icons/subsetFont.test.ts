/*
 * Cuts real icon fonts to three glyphs and cuts the result once more, which shows that the reader
 * understands what the writer made.
 */
import { readFileSync } from 'node:fs';

import { subsetFont } from './subsetFont';

const FONTS = '@expo/vector-icons/build/vendor/react-native-vector-icons';

it.each(['MaterialIcons', 'MaterialCommunityIcons'])(
  'writes of %s what it reads back in the same shape',
  (name) => {
    const font = readFileSync(require.resolve(`${FONTS}/Fonts/${name}.ttf`));
    const { home, star, check } = JSON.parse(
      readFileSync(require.resolve(`${FONTS}/glyphmaps/${name}.json`), 'utf8'),
    );
    const few = subsetFont(font, [star, home, check]);
    expect(few.length).toBeLessThan(4000);
    // Equal bytes also mean that the order of the characters does not matter.
    expect(subsetFont(few, [check, home])).toEqual(subsetFont(font, [home, check]));
    expect(() => subsetFont(few, [home, 0x41])).toThrow('no character 41');
  },
);
