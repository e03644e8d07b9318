import { ignoreNextClick } from "./ignoreNextClick.web";

export interface Drag {
  dx: number;
  dy: number;
  target: Element;
  byMouse: boolean;
}

interface DragHandlers {
  /** Asked once, when the pointer has moved far enough to have a direction. */
  claims: (drag: Drag) => boolean;
  onMove: (drag: Drag) => void;
  onEnd: (drag: Drag, cancelled: boolean) => void;
}

type PointEvent = MouseEvent | TouchEvent;

const SLOP = 6;

const pointOf = (event: PointEvent) => (event instanceof MouseEvent ? event : event.changedTouches[0]);

/**
 * Follows drags by finger or mouse that begin inside `node`. Pointer events will not do: the browser cancels them as
 * soon as a finger moves over anything that scrolls.
 */
export function watchDrags(node: HTMLElement, { claims, onMove, onEnd }: DragHandlers) {
  let gesture: AbortController | undefined;

  function begin(down: PointEvent) {
    const origin = pointOf(down);
    const { target } = down;
    const byMouse = down instanceof MouseEvent;
    if (!origin || !(target instanceof Element) || target.closest("input, textarea")) return;
    if (byMouse ? down.button !== 0 : down.touches.length > 1) return;
    let drag: Drag = { dx: 0, dy: 0, target, byMouse };
    let claimed = false;

    const move = (event: PointEvent) => {
      const point = pointOf(event) ?? origin;
      drag = { ...drag, dx: point.clientX - origin.clientX, dy: point.clientY - origin.clientY };
      if (!claimed && Math.hypot(drag.dx, drag.dy) < SLOP) return;
      claimed ||= claims(drag);
      if (!claimed) return gesture?.abort();
      if (event.cancelable) event.preventDefault();
      getSelection()?.removeAllRanges();
      onMove(drag);
    };

    const end = (event: PointEvent) => {
      gesture?.abort();
      if (!claimed) return;
      if (byMouse) ignoreNextClick();
      else if (event.cancelable) event.preventDefault();
      onEnd(drag, event.type === "touchcancel");
    };

    gesture?.abort();
    gesture = new AbortController();
    const options = { signal: gesture.signal, capture: true, passive: false };
    node.addEventListener("touchmove", move, options);
    node.addEventListener("touchend", end, options);
    node.addEventListener("touchcancel", end, options);
    window.addEventListener("mousemove", move, options);
    window.addEventListener("mouseup", end, options);
    window.addEventListener("dragstart", (event) => event.preventDefault(), options);
  }

  const watch = new AbortController();
  node.addEventListener("mousedown", begin, { signal: watch.signal });
  node.addEventListener("touchstart", begin, { signal: watch.signal, passive: true });
  // The browser lets a touch be held back from scrolling only if a listener was waiting before it began.
  node.addEventListener("touchmove", () => {}, { signal: watch.signal, passive: false });
  return () => {
    watch.abort();
    gesture?.abort();
  };
}
