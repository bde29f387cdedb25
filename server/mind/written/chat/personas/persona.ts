import type { Line } from '../line';
import type { Subject } from '../questions';

/** How one character talks, and what there is to know about them. */
export interface Persona {
  /** The first words to somebody new; the chat goes on with a question. */
  welcome: readonly Line[];
  /** To somebody known: {name}. */
  welcomeBack: readonly Line[];
  /** Before an answer to good news, to bad news, and to anything else. */
  glad: readonly Line[];
  sorry: readonly Line[];
  hm: readonly Line[];
  /** What they like to talk about, the dearest first. */
  subjects: readonly Subject[];
  /** Something of their own on every subject; also the answer to "Do you like …?" */
  stories: Readonly<Record<Subject, Line>>;
  about: Readonly<
    Record<
      | 'howAreYou'
      | 'age'
      | 'from'
      | 'job'
      | 'family'
      | 'pet'
      | 'colour'
      | 'now'
      | 'friend'
      | 'joke'
      | 'joke2'
      | 'story'
      | 'bye'
      | 'thanks'
      | 'why',
      Line
    >
  >;
  /** When the learner's words were not understood. */
  unclear: readonly Line[];
}
