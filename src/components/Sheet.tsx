import { type ReactNode, Suspense } from 'react';

import { PresentSheet } from './draggable';
import { usePresence } from './overlays/usePresence';
import { ArrivingNotice } from './states/ArrivingView';

export interface SheetProps {
  /** It enters and leaves by itself when this changes, and keeps its last content while it leaves. */
  isOpen: boolean;
  /** The learner wants it closed, by a drag, a tap beside it or the back button: set `isOpen` to false. */
  onClose(): void;
  /** It has left the screen. */
  onClosed?: () => void;
  title?: string;
  /** Read out when it opens; needed where there is no title. */
  accessibilityLabel?: string;
  /** False for content that scrolls by itself, such as a list: it gets the whole width and height. */
  scrolls?: boolean;
  /** As high as a sheet can be, whatever its content: for content that changes. */
  isTall?: boolean;
  /** Stays below the scrolling content, usually a `Button`. */
  footer?: ReactNode;
  children: ReactNode;
}

/** Comes up from the lower edge, over everything. Its content may use no context of the screen around it. */
export function Sheet({ onClosed, ...props }: SheetProps) {
  const { isThere, onGone } = usePresence(props.isOpen, onClosed);
  return isThere ? (
    <Suspense fallback={<ArrivingNotice />}>
      <PresentSheet {...props} onGone={onGone} />
    </Suspense>
  ) : null;
}
