import type { UseDrawerSwipe } from "./types";

/** Android's drawer follows the finger by itself. */
export const useDrawerSwipe: UseDrawerSwipe = () => undefined;
