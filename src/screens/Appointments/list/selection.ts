/**
 * Holds the tabs and filter chips on offer and translates a choice of either into the bookings
 * request's values. Tabs are compared by identity elsewhere, so pass these very objects around.
 */
export const TABS = [
  { key: "upcoming", label: "Upcoming" },
  { key: "past", label: "Past" },
] as const;

export type Tab = (typeof TABS)[number];

/** `type` is what the server is asked for. */
export const FILTER_CHIPS = [
  { id: "all", label: "All", type: "" },
  { id: "doctor", label: "Dr. Appointments", type: "APPOINTMENT" },
  { id: "lab", label: "Lab Tests", type: "LAB_ORDER" },
  { id: "pharmacy", label: "Medicine Orders", type: "MEDICINE_ORDER" },
  { id: "surgery", label: "Surgeries", type: "SURGERY" },
] as const;

export const upcomingFlagFromTab = (tab: Tab) => (tab.key === "upcoming" ? 1 : 0);

/**
 * An unknown id asks for the same as the "All" chip.
 */
export const typeFromChip = (chipId: string) => FILTER_CHIPS.find(({ id }) => id === chipId)?.type ?? "";
