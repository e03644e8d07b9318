/*
 * Holds the toasts on show and the hosts that can draw them in one module-level state, outside
 * React. `showToast` adds a toast and starts its timer, the timer dismisses it, and each change
 * replaces the state and then calls the listeners, which ask `toastsFor` what their host should
 * draw.
 */
import { announce } from "@foundation/text/announce";

export type Toast = { kind: "success" | "error"; title: string };

const SHOWN_FOR_MS = 3000;
const MOST_AT_ONCE = 3;

let state: { toasts: Toast[]; hosts: string[] } = { toasts: [], hosts: [] };
const listeners = new Set<() => void>();
const timers = new Map<Toast, ReturnType<typeof setTimeout>>();

function update(change: Partial<typeof state>) {
  state = { ...state, ...change };
  listeners.forEach((listener) => listener());
}

function dismiss(toast: Toast) {
  clearTimeout(timers.get(toast));
  timers.delete(toast);
  update({ toasts: state.toasts.filter((shown) => shown !== toast) });
}

/** Shows a toast for a moment. Raising one that is already up only keeps it there longer. */
export function showToast(kind: Toast["kind"], title: string) {
  const toast = state.toasts.find((shown) => shown.kind === kind && shown.title === title) ?? { kind, title };
  clearTimeout(timers.get(toast));
  timers.set(
    toast,
    setTimeout(() => dismiss(toast), SHOWN_FOR_MS),
  );
  if (state.toasts.includes(toast)) return;
  // A fourth toast pushes out the oldest, as only the last three are kept.
  update({ toasts: [...state.toasts, toast].slice(-MOST_AT_ONCE) });
  announce(title);
}

export const toastStore = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  /** Only one host draws: that of the newest modal, or else the app's own. */
  toastsFor: (host: string) => (state.hosts.at(-1) === host ? state.toasts : undefined),

  addHost(host: string, inModal: boolean) {
    // The app's host goes to the front, so mounting it late can't take the drawing from an open
    // modal at the end.
    update({ hosts: inModal ? [...state.hosts, host] : [host, ...state.hosts] });
    return () => {
      update({ hosts: state.hosts.filter((other) => other !== host) });
      // With no host left, every toast is dropped and its timer cleared. The keys are copied first
      // because `dismiss` deletes from the map.
      if (state.hosts.length === 0) [...timers.keys()].forEach(dismiss);
    };
  },
};
