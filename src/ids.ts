declare const brand: unique symbol;
type Branded<Name extends string> = string & { readonly [brand]: Name };

/** Two texts that are easily swapped in a call; the compiler tells them apart. */
export type WordId = Branded<'WordId'>;
export type UserId = Branded<'UserId'>;
