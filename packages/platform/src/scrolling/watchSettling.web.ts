import { type Drag, watchDrags } from "./drags.web";

interface Options {
  horizontal: boolean;
  draggable: boolean;
  /** The distance between resting places. */
  step: number | "page" | undefined;
  onSettled: (offset: number) => void;
  onDragStart: () => void;
}

const QUIET_MS = 100;
const PAGE_TURN = 48;

/** Adds what the browser lacks beside Android: an end-of-scroll report, snapping to a step, and dragging by mouse. */
export function watchSettling(node: HTMLElement, { horizontal, draggable, step, onSettled, onDragStart }: Options) {
  const [side, position, length] = horizontal
    ? (["left", "scrollLeft", "clientWidth"] as const)
    : (["top", "scrollTop", "clientHeight"] as const);
  const stepSize = () => (step === "page" ? node[length] : step);
  const along = (drag: Drag) => (horizontal ? drag.dx : drag.dy);
  // Not `scrollTo`: on this node, that is the scroll view's own method.
  const glideTo = (offset: number) => node.scroll({ [side]: offset, behavior: "smooth" });
  let timer: ReturnType<typeof setTimeout> | undefined;
  let held = false;
  let moved = false;
  let dragOrigin = 0;

  function settle() {
    if (held || !moved || node[length] === 0) return;
    const size = stepSize();
    const rest = size ? Math.round(node[position] / size) * size : node[position];
    if (Math.abs(rest - node[position]) > 1) return glideTo(rest);
    moved = false;
    node.style.scrollSnapType = "";
    onSettled(rest);
  }

  function awaitQuiet() {
    clearTimeout(timer);
    timer = setTimeout(settle, QUIET_MS);
  }

  function release() {
    held = false;
    awaitQuiet();
  }

  function onScroll() {
    moved = true;
    awaitQuiet();
  }

  const stopDrags = watchDrags(node, {
    claims(drag) {
      if (!draggable || Math.abs(drag.dx) > Math.abs(drag.dy) !== horizontal) return false;
      held = moved = true;
      dragOrigin = node[position];
      onDragStart();
      // The browser scrolls under a finger by itself.
      return drag.byMouse;
    },
    onMove(drag) {
      node.style.scrollSnapType = "none";
      node[position] = dragOrigin - along(drag);
    },
    onEnd(drag) {
      const turn = Math.abs(along(drag)) > PAGE_TURN ? -Math.sign(along(drag)) : 0;
      if (step === "page") glideTo((Math.round(dragOrigin / node[length]) + turn) * node[length]);
      release();
    },
  });

  const watch = new AbortController();
  const options = { signal: watch.signal, passive: true };
  node.addEventListener("scroll", onScroll, options);
  node.addEventListener("touchend", release, options);
  node.addEventListener("touchcancel", release, options);
  // A mouse drag in here is a scroll, not a drag of the sheet around it.
  node.addEventListener("pointerdown", (event) => !horizontal && event.stopPropagation(), options);
  return () => {
    stopDrags();
    watch.abort();
    clearTimeout(timer);
  };
}
