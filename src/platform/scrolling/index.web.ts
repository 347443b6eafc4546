import { isNativeApp } from '#/platform/device/platformChecks';

// Browsers on Linux and Windows draw a white bar beside what scrolls, which no phone does.
if (isNativeApp) {
  const style = document.createElement('style');
  style.textContent = '* { scrollbar-width: none }';
  document.head.append(style);
}

const canScroll = (overflow: string, hidden: number) => /auto|scroll/.test(overflow) && hidden > 0;
const across = {
  offset: 'scrollLeft',
  mouse: 'clientX',
  scrolls: (node: HTMLElement) => canScroll(getComputedStyle(node).overflowX, node.scrollWidth - node.clientWidth),
} as const;
const down = {
  offset: 'scrollTop',
  mouse: 'clientY',
  scrolls: (node: HTMLElement) => canScroll(getComputedStyle(node).overflowY, node.scrollHeight - node.clientHeight),
} as const;

/** The innermost view around an event's target that passes the test. */
const viewAround = ({ target }: Event, test: (node: HTMLElement) => boolean) => {
  let node = target instanceof HTMLElement ? target : null;
  while (node && !test(node)) node = node.parentElement;
  return node;
};

/** A view with a scroll bar is left to the browser: the press may be on the bar. */
const hasBar = (view: HTMLElement) => view.offsetWidth > view.clientWidth || view.offsetHeight > view.clientHeight;

/** Pixels of mouse movement after which a press becomes a drag and no longer clicks. */
const DRAG = 8;
/** The views that the pressed mouse drags. */
let drags: ((typeof across | typeof down) & { view: HTMLElement; scrollStart: number; mouseStart: number })[] = [];
let dragDistance = 0;

// The mouse drags views as a finger does, and its wheel moves rows, too.
addEventListener('pointerdown', (event) => {
  dragDistance = 0;
  drags = [];
  const { target, pointerType, button } = event;
  const isText = target instanceof Element && getComputedStyle(target).userSelect === 'text';
  if (pointerType !== 'mouse' || button !== 0 || isText) return;
  for (const axis of [across, down]) {
    const view = viewAround(event, axis.scrolls);
    if (view && !hasBar(view))
      drags.push({ ...axis, view, scrollStart: view[axis.offset], mouseStart: event[axis.mouse] });
  }
});
addEventListener('pointermove', (event) => {
  for (const { view, offset, scrollStart, mouse, mouseStart } of drags) {
    const moved = event[mouse] - mouseStart;
    view[offset] = scrollStart - moved;
    dragDistance = Math.max(dragDistance, Math.abs(moved));
  }
});
addEventListener('pointerup', () => (drags = []));
addEventListener('dragstart', (event) => drags.length > 0 && event.preventDefault());
// A click by a key has no detail.
addEventListener('click', (event) => event.detail > 0 && dragDistance > DRAG && event.stopPropagation(), {
  capture: true,
});
addEventListener(
  'wheel',
  (event) => {
    const view = viewAround(event, (node) => down.scrolls(node) || across.scrolls(node));
    if (view && !down.scrolls(view) && Math.abs(event.deltaY) > Math.abs(event.deltaX)) view.scrollLeft += event.deltaY;
  },
  { passive: true },
);
