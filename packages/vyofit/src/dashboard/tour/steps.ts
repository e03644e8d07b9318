import { FitScreenViewCategories } from "../../shared-core/analytics";

const { Fit } = FitScreenViewCategories;

const TEXTS = {
  "scan-meal": {
    title: "Scan your meal",
    description: "Scan any food to instantly see calories and nutrition before you eat.",
    category: Fit.SCAN_MEAL_DIALOG,
  },
  "goals-section": { title: "Your goals", description: "Track daily progress on what you want to improve." },
  "connect-device": {
    title: "Connect your device",
    description: "Nothing's connected yet. Tap here to pair your watch or phone.",
    category: Fit.MANAGE_YOUR_DEVICE_DIALOG,
  },
  "manage-cards": {
    title: "Manage health cards",
    description: "Add or remove cards to customize the stats you see on your home screen.",
    category: Fit.MANAGE_HEALTH_CARDS_DIALOG,
  },
  "manage-device": {
    title: "Manage your device",
    description: "Check your connected device or change your watch whenever you want.",
    category: Fit.MANAGE_YOUR_DEVICE_DIALOG,
  },
  "add-metric": {
    title: "Add a metric",
    description: "Include micro-cards in your widget to track specific health details.",
    category: Fit.ADD_METRIC_DIALOG,
  },
};

export interface TourStep {
  id: keyof typeof TEXTS;
  title: string;
  description: string;
  /** Its name in analytics. A step without one reports nothing. */
  category?: string;
}

const tourOf = (...ids: TourStep["id"][]) => ids.map((id): TourStep => ({ id, ...TEXTS[id] }));

export const TOUR_STEPS_NOT_CONNECTED = tourOf("scan-meal", "goals-section", "connect-device", "manage-cards");
export const TOUR_STEPS_CONNECTED = tourOf("scan-meal", "goals-section", "manage-cards", "manage-device", "add-metric");
