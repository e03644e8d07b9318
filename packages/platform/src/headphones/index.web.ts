import type { Headphones } from "./types";

// The computer routes its own sound.
export const { connectedHeadphones, onHeadphonesChange }: Headphones = {
  connectedHeadphones: async () => ({ wired: false, bluetooth: false }),
  onHeadphonesChange: () => () => undefined,
};
