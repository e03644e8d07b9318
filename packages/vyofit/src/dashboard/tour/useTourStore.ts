import { create } from "zustand";

import type { TourStep } from "./steps";

interface Tour {
  /** Empty while no tour runs. */
  steps: TourStep[];
  currentIndex: number;
  startTour: (steps: TourStep[]) => void;
  next: () => void;
  skip: () => void;
}

const IDLE = { steps: [], currentIndex: -1 };

export const useTourStore = create<Tour>((set) => ({
  ...IDLE,
  startTour: (steps) => set({ steps, currentIndex: 0 }),
  next: () => set(({ steps, currentIndex }) => (steps[currentIndex + 1] ? { currentIndex: currentIndex + 1 } : IDLE)),
  skip: () => set(IDLE),
}));

export const selectCurrentStep = ({ steps, currentIndex }: Tour) => steps[currentIndex];

export const selectIsLastStep = ({ steps, currentIndex }: Tour) => currentIndex === steps.length - 1;
