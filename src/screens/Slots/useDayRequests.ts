import { useRef, useState } from "react";

import { failureText } from "@/api/core/failures";

export interface DayRequest {
  loading: boolean;
  error?: string;
}

/** Requests that run side by side, one at a time for each key. A failed one can be sent again. */
export function useDayRequests() {
  // Two requests for a key can be made before the next render shows the first.
  const running = useRef(new Set<string>());
  const [requests, setRequests] = useState<Partial<Record<string, DayRequest>>>({});

  async function send(key: string, load: () => Promise<unknown>) {
    if (running.current.has(key)) return;
    running.current.add(key);
    setRequests((all) => ({ ...all, [key]: { loading: true } }));
    const error = await load().then(
      () => undefined,
      (failure: unknown) => failureText(failure, "Something went wrong"),
    );
    running.current.delete(key);
    setRequests((all) => ({ ...all, [key]: { loading: false, error } }));
  }

  return { requests, send: (key: string, load: () => Promise<unknown>) => void send(key, load) };
}
