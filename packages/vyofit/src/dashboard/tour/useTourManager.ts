import { useEffect } from "react";

import { log } from "@platform/log";
import { storage } from "@platform/storage";

import type { TourStep } from "./steps";
import { targetOf } from "./TourTarget";
import { useTourStore } from "./useTourStore";

const seenKeyOf = (tourKey: string) => `@fit_tour_seen_${tourKey}`;

/** Lets the dashboard be seen, and its entrance end, before anything is measured. */
const START_DELAY_MS = 700;

/** Lets the tour run once more. */
export const resetTour = (tourKey: string) => void storage.removeItem(seenKeyOf(tourKey)).catch(log.warn);

/** Runs the tour the first time the screen is ready, and ends it when it no longer is. Gives whether it is running. */
export function useTourManager({ tourKey, steps, ready }: { tourKey: string; steps: TourStep[]; ready: boolean }) {
  useEffect(() => {
    if (!ready) return undefined;
    const { startTour, skip } = useTourStore.getState();
    let isReady = true;

    async function startUnlessSeen() {
      if ((await storage.getItem(seenKeyOf(tourKey))) || !isReady) return;
      // Noted first, so that a tour that is cut short does not come back.
      await storage.setItem(seenKeyOf(tourKey), "true");
      if (isReady) startTour(steps.filter(({ id }) => targetOf(id)));
    }

    const timer = setTimeout(() => void startUnlessSeen().catch(log.warn), START_DELAY_MS);
    return () => {
      isReady = false;
      clearTimeout(timer);
      skip();
    };
  }, [tourKey, ready, steps]);

  return useTourStore((tour) => tour.steps.length > 0);
}
