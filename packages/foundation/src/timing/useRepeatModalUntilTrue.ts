import { useEffect, useRef } from "react";

import { useLatest } from "../hooks/useLatest";

interface Options {
  /** Read at each `start`. */
  delayInSeconds: number;
  /** True ends the repetition. */
  shouldContinue: () => boolean;
  isVisible: () => boolean;
  showModal: () => void;
}

/** Shows a reminder again and again, the first time a full delay after `start`. */
export function useRepeatModalUntilTrue(options: Options) {
  const latest = useLatest(options);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);

  function check() {
    const { shouldContinue, isVisible, showModal } = latest.current;
    if (shouldContinue()) stop();
    else if (!isVisible()) showModal();
  }

  function start() {
    stop();
    timer.current = setInterval(check, latest.current.delayInSeconds * 1000);
  }

  useEffect(() => () => clearInterval(timer.current), []);

  return { start, stop };
}
