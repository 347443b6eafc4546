import type { ScrollView } from 'react-native';

/** Pixels of mouse movement after which a press becomes a drag and no longer clicks. */
const DRAG = 8;

/** Lets the mouse wheel and dragging scroll a horizontal list. Returns a cleanup function. */
export const scrollWithMouse = (list: ScrollView | null) => {
  const node = list?.getScrollableNode() as HTMLElement | undefined;
  if (!node) return undefined;
  const end = new AbortController();
  const { signal } = end;
  let heldAt: number | undefined;
  let way = 0;

  node.addEventListener(
    'wheel',
    ({ deltaX, deltaY }) => {
      if (Math.abs(deltaY) > Math.abs(deltaX)) node.scrollLeft += deltaY;
    },
    { signal, passive: true },
  );
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  node.addEventListener(
    'pointerdown',
    ({ pointerType, clientX }) => {
      heldAt = pointerType === 'mouse' ? clientX : undefined;
      way = 0;
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (heldAt === undefined) return;
      node.scrollLeft += heldAt - clientX;
      way += Math.abs(heldAt - clientX);
      heldAt = clientX;
    },
    { signal },
  );
  window.addEventListener('pointerup', () => (heldAt = undefined), { signal });
  node.addEventListener('click', (event) => way > DRAG && event.stopPropagation(), { signal, capture: true });
  return () => end.abort();
};
