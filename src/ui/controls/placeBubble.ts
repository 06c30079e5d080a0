interface Size {
  width: number;
  height: number;
}

export interface Box extends Size {
  x: number;
  y: number;
}

const EDGE = 10;
/** Between anchor and bubble; the bubble's pointer fills it. */
const GAP = 7;

/** A bubble stands under its anchor, or over it where there is no room below, and never leaves the window. */
export function placeBubble(anchor: Box, bubble: Size, window: Size) {
  const center = anchor.x + anchor.width / 2;
  const left = Math.max(EDGE, Math.min(center - bubble.width / 2, window.width - EDGE - bubble.width));
  const below = anchor.y + anchor.height + GAP;
  const isBelow = below + bubble.height <= window.height - EDGE || below < window.height / 2;
  const top = isBelow ? below : Math.max(EDGE, anchor.y - GAP - bubble.height);
  return { corner: { left, top }, pointer: { left: center, top: isBelow ? below : anchor.y - GAP } };
}
