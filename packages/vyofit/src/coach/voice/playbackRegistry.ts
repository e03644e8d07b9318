const resets = new Map<string, () => void>();
let holder: string | undefined;

/** `reset` runs when another bubble takes the player. Returns what undoes the registration. */
export function registerBubble(id: string, reset: () => void) {
  resets.set(id, reset);
  return () => {
    resets.delete(id);
    releasePlayback(id);
  };
}

export function claimPlayback(id: string) {
  if (holder !== undefined && holder !== id) resets.get(holder)?.();
  holder = id;
}

export function releasePlayback(id: string) {
  if (holder === id) holder = undefined;
}

export const holdsPlayback = (id: string) => holder === id;
