/** Words that differ in one sound which Chinese speakers of English mix up. */
export const MINIMAL_PAIRS = `
think sink · thin tin · three free · mouth mouse · path pass · thick sick
they day · then den · those doze · breathe breeze
vest west · vine wine · very wary · van fan · leave leaf
right light · rice lice · fry fly · correct collect · road load · pray play
light night · low no · lock knock
thing thin · sing sin · wing win · rang ran
ship sheep · live leave · sit seat · hit heat · fill feel
bad bed · man men · pan pen · sad said · had head
full fool · pull pool · late let · pain pen · coat caught · low law
sip ship · see she · zoo sue · rise rice · chip ship
`
  .trim()
  .split(/[·\n]/)
  .map((pair) => pair.trim().split(' ') as [string, string]);
