/** Pixels that a finger may slip during a tap. */
const TAP_REACH = 8;

/** Keeps a marker's clicks from the map, which listens further up, and leaves out those that end a drag. */
export function listenToPresses(element: HTMLElement, onPress: () => void): () => void {
  let [startX, startY] = [0, 0];
  const start = ({ clientX, clientY }: PointerEvent) => {
    [startX, startY] = [clientX, clientY];
  };
  const end = (event: MouseEvent) => {
    event.stopPropagation();
    if (Math.hypot(event.clientX - startX, event.clientY - startY) < TAP_REACH) onPress();
  };
  element.addEventListener('pointerdown', start);
  element.addEventListener('click', end);
  return () => {
    element.removeEventListener('pointerdown', start);
    element.removeEventListener('click', end);
  };
}
