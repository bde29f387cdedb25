/** A TrueType font with only the glyphs of these characters. Its pictograms need no kerning and no ligatures. */
export function subsetFont(font: Buffer, characters: readonly number[]): Buffer {
  const tables = readTables(font);
  const table = (tag: string) => {
    const found = tables.get(tag);
    if (!found) throw new Error(`The font has no table "${tag}"`);
    return found;
  };
  const glyphOf = readCharacters(table('cmap'));
  // The 16-bit field at 50 of `head` tells how `loca` is stored: 1 for four-byte offsets, 0 for
  // two-byte ones.
  const offsets = readOffsets(table('loca'), table('head').readInt16BE(50) === 1);
  const outlineOf = (glyph: number) => table('glyf').subarray(offsets[glyph], offsets[glyph + 1]);

  // Ascending, as the ranges of the new `cmap` have to be, and without duplicates; this also makes
  // the result independent of the caller's order.
  const sorted = [...new Set(characters)].sort((a, b) => a - b);
  /** The old numbers in the order of the new ones; the first is drawn for unknown characters. */
  const glyphs = [0];
  // Gives a glyph's new number and adds it if it is new: with `[0]`, glyph 57 becomes 1, and
  // asking again gives 1.
  const keep = (glyph: number): number => {
    const known = glyphs.indexOf(glyph);
    return known < 0 ? glyphs.push(glyph) - 1 : known;
  };
  const mapping = sorted.map((character) => {
    const glyph = glyphOf(character);
    // Glyph 0 stands for unknown characters, so it means that the font lacks this one.
    if (!glyph) throw new Error(`The font has no character ${character.toString(16)}`);
    return [character, keep(glyph)] as const;
  });

  const outlines: Buffer[] = [];
  // It grows while outlines name the parts that they are made of.
  for (let i = 0; i < glyphs.length; i++)
    outlines.push(pad(renumberParts(outlineOf(glyphs[i]!), keep)));

  // The tables are views into `font`; without copies, the writes here and in `writeFont` would
  // change the caller's buffer.
  const head = Buffer.from(table('head'));
  head.writeInt16BE(1, 50); // long offsets
  const hhea = Buffer.from(table('hhea'));
  // Read before the next line overwrites it, as `writeWidths` needs the old count to find its way
  // in `hmtx`.
  const widthCount = hhea.readUInt16BE(34);
  hhea.writeUInt16BE(glyphs.length, 34);
  const maxp = Buffer.from(table('maxp'));
  maxp.writeUInt16BE(glyphs.length, 4);
  const post = Buffer.from(table('post').subarray(0, 32));
  post.writeUInt32BE(0x00030000, 0); // no glyph names

  return writeFont({
    'OS/2': table('OS/2'),
    cmap: writeCharacters(mapping),
    glyf: Buffer.concat(outlines),
    head,
    hhea,
    hmtx: writeWidths(table('hmtx'), widthCount, glyphs),
    loca: writeOffsets(outlines),
    maxp,
    name: table('name'),
    post,
  });
}

/**
 * Fills up to a multiple of four: 5 bytes get `-5 & 3` = 3 zeros, 8 bytes get none.
 */
const pad = (bytes: Buffer) => Buffer.concat([bytes, Buffer.alloc(-bytes.length & 3)]);

/**
 * The directory starts at byte 12 with 16 bytes for each table: tag, checksum, start and length.
 */
function readTables(font: Buffer): Map<string, Buffer> {
  const tables = new Map<string, Buffer>();
  for (let i = 0; i < font.readUInt16BE(4); i++) {
    const entry = 12 + i * 16;
    const start = font.readUInt32BE(entry + 8);
    const bytes = font.subarray(start, start + font.readUInt32BE(entry + 12));
    tables.set(font.toString('latin1', entry, entry + 4), bytes);
  }
  return tables;
}

/** From the font's full list of characters, its subtable of format 12, or else of format 4. */
function readCharacters(cmap: Buffer): (character: number) => number {
  // Each view runs on to the end of `cmap`; the readers below keep to the counts inside the
  // subtable.
  const subtables = Array.from({ length: cmap.readUInt16BE(2) }, (_, i) =>
    cmap.subarray(cmap.readUInt32BE(8 + i * 8)),
  );
  const long = subtables.find((subtable) => subtable.readUInt16BE(0) === 12);
  if (long) {
    return (character) => {
      // Each group holds its first and last character and the glyph of the first; the others count
      // on from there. With first 0xe000 and glyph 5, 0xe003 gives 8.
      for (let at = 16; at < 16 + 12 * long.readUInt32BE(12); at += 12) {
        const first = long.readUInt32BE(at);
        if (character >= first && character <= long.readUInt32BE(at + 4))
          return long.readUInt32BE(at + 8) + character - first;
      }
      return 0;
    };
  }
  const short = subtables.find((subtable) => subtable.readUInt16BE(0) === 4);
  if (!short) throw new Error('The font lists its characters in an unknown way');
  // Format 4 keeps four lists of this size one behind the other: last characters, first
  // characters, shifts and distances. Two spare bytes follow the first list, hence the `+ 2`
  // below.
  const size = short.readUInt16BE(6); // twice the number of ranges
  return (character) => {
    for (let at = 14; at < 14 + size; at += 2) {
      // The ranges ascend, so the first one that does not end before the character is the only one
      // that can hold it.
      if (character > short.readUInt16BE(at)) continue;
      const first = short.readUInt16BE(at + size + 2);
      if (character < first) return 0;
      const shift = short.readUInt16BE(at + 2 * size + 2);
      const place = at + 3 * size + 2;
      const distance = short.readUInt16BE(place);
      // The shift wraps at 16 bits: 0x41 + 0xffc4 = 0x10005, which leaves glyph 5.
      if (distance === 0) return (character + shift) & 0xffff;
      // The distance counts in bytes from the place where it is stored, not from the start of the
      // table.
      const glyph = short.readUInt16BE(place + distance + 2 * (character - first));
      return glyph && (glyph + shift) & 0xffff;
    }
    return 0;
  };
}

/**
 * Short offsets are stored halved, so 100 means byte 200. There is one more offset than glyphs,
 * which gives the last outline its end.
 */
const readOffsets = (loca: Buffer, isLong: boolean): number[] =>
  Array.from({ length: loca.length / (isLong ? 4 : 2) }, (_, i) =>
    isLong ? loca.readUInt32BE(i * 4) : loca.readUInt16BE(i * 2) * 2,
  );

/** An outline may be made of others, which it names by their numbers. */
function renumberParts(outline: Buffer, renumber: (glyph: number) => number): Buffer {
  // A negative number of contours marks an outline made of parts. An empty one, such as a space,
  // has no header to read.
  if (outline.length === 0 || outline.readInt16BE(0) >= 0) return outline;
  const copy = Buffer.from(outline);
  for (let at = 10, hasMore = true; hasMore;) {
    const flags = copy.readUInt16BE(at);
    // `renumber` also adds a part not yet kept to the list of glyphs, so that its outline gets
    // written as well.
    copy.writeUInt16BE(renumber(copy.readUInt16BE(at + 2)), at + 2);
    const scaling = flags & 0x0008 ? 2 : flags & 0x0040 ? 4 : flags & 0x0080 ? 8 : 0;
    // Flags and number take 4 bytes, the position 2 or 4, and the scaling up to 8. Flags 0x0029
    // give 4 + 4 + 2 = 10 and say that another part follows.
    at += 4 + (flags & 0x0001 ? 4 : 2) + scaling;
    hasMore = (flags & 0x0020) !== 0;
  }
  return copy;
}

function writeCharacters(mapping: readonly (readonly [character: number, glyph: number])[]) {
  // 12 bytes of table header and record, 16 of subtable header, then a group of 12 for each
  // character, whose first and last are the same.
  const cmap = Buffer.alloc(28 + 12 * mapping.length);
  cmap.writeUInt16BE(1, 2);
  cmap.writeUInt16BE(3, 4); // Unicode
  cmap.writeUInt16BE(10, 6);
  cmap.writeUInt32BE(12, 8);
  cmap.writeUInt16BE(12, 12);
  cmap.writeUInt32BE(cmap.length - 12, 16);
  cmap.writeUInt32BE(mapping.length, 24);
  mapping.forEach(([character, glyph], i) => {
    const at = 28 + 12 * i;
    cmap.writeUInt32BE(character, at);
    cmap.writeUInt32BE(character, at + 4);
    cmap.writeUInt32BE(glyph, at + 8);
  });
  return cmap;
}

function writeWidths(hmtx: Buffer, widthCount: number, glyphs: readonly number[]): Buffer {
  const widths = Buffer.alloc(glyphs.length * 4);
  glyphs.forEach((glyph, i) => {
    // The last width holds for all glyphs behind it.
    const last = Math.min(glyph, widthCount - 1);
    widths.writeUInt16BE(hmtx.readUInt16BE(last * 4), i * 4);
    // Behind the full entries only bearings of two bytes follow: with 3 widths, glyph 5 has its
    // bearing at 12 + 4 = 16, and its width comes from glyph 2.
    const bearing = glyph < widthCount ? glyph * 4 + 2 : widthCount * 4 + (glyph - widthCount) * 2;
    widths.writeInt16BE(hmtx.readInt16BE(bearing), i * 4 + 2);
  });
  return widths;
}

function writeOffsets(outlines: readonly Buffer[]): Buffer {
  const loca = Buffer.alloc((outlines.length + 1) * 4);
  let end = 0;
  // The first offset stays 0 and each further one is an end: lengths 8 and 12 give 0, 8, 20.
  outlines.forEach((outline, i) => loca.writeUInt32BE((end += outline.length), (i + 1) * 4));
  return loca;
}

function sum(bytes: Buffer): number {
  let total = 0;
  // Wraps at 32 bits. The length must be a multiple of four, or the last read would throw; callers
  // pad first.
  for (let at = 0; at < bytes.length; at += 4) total = (total + bytes.readUInt32BE(at)) >>> 0;
  return total;
}

function writeFont(tables: Record<string, Buffer>): Buffer {
  // The directory takes the order of the keys, which has to ascend by tag, capitals first, as
  // `subsetFont` lists them.
  const entries = Object.entries(tables);
  const power = Math.floor(Math.log2(entries.length));
  const directory = Buffer.alloc(12 + 16 * entries.length);
  directory.writeUInt32BE(0x00010000, 0);
  directory.writeUInt16BE(entries.length, 4);
  // These three fields serve a binary search: 10 tables give 16 * 8 = 128, power 3 and a rest of
  // 16 * 2 = 32.
  directory.writeUInt16BE(16 * 2 ** power, 6);
  directory.writeUInt16BE(power, 8);
  directory.writeUInt16BE(16 * (entries.length - 2 ** power), 10);
  tables.head!.writeUInt32BE(0, 8); // counts as nothing in the sums
  let start = directory.length;
  let headStart = 0;
  const parts = entries.map(([tag, bytes], i) => {
    const part = pad(bytes);
    const entry = 12 + 16 * i;
    directory.write(tag, entry, 'latin1');
    directory.writeUInt32BE(sum(part), entry + 4);
    directory.writeUInt32BE(start, entry + 8);
    // The true length is noted, while `start` moves on by the padded one.
    directory.writeUInt32BE(bytes.length, entry + 12);
    if (tag === 'head') headStart = start;
    start += part.length;
    return part;
  });
  const font = Buffer.concat([directory, ...parts]);
  // Comes last because it depends on all other bytes: it brings the sum of the whole font to
  // 0xb1b0afba.
  font.writeUInt32BE((0xb1b0afba - sum(font)) >>> 0, headStart + 8);
  return font;
}
