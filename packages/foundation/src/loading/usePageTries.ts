import { useEffect, useRef, useState } from "react";

const PAUSES_MS = [1000, 2000];

/**
 * For a web view that may fail: give it `key` and `handlers`, and show the failure in its place while `failed`.
 * Only the opening page is asked for again unprompted, since a later one may be the answer to a payment.
 */
export function usePageTries() {
  const [key, setKey] = useState(0);
  const [failures, setFailures] = useState(0);
  const [state, setState] = useState<"showing" | "pausing" | "failed">("showing");
  const page = useRef({ failed: false, opened: false });

  function open() {
    page.current = { failed: false, opened: false };
    setKey((previous) => previous + 1);
    setState("showing");
  }

  useEffect(() => {
    if (state !== "pausing") return undefined;
    const timer = setTimeout(open, PAUSES_MS[failures - 1]);
    return () => clearTimeout(timer);
  }, [state, failures]);

  function onError() {
    if (page.current.failed) return;
    page.current.failed = true;
    setState(page.current.opened || failures >= PAUSES_MS.length ? "failed" : "pausing");
    setFailures(failures + 1);
  }

  function onLoadEnd() {
    // Android ends a load just before it says that it failed.
    const current = page.current;
    setTimeout(() => (current.opened = !current.failed), 250);
  }

  return {
    key,
    handlers: { onError, onLoadEnd },
    pausing: state === "pausing",
    failed: state === "failed",
    retry: open,
  };
}
