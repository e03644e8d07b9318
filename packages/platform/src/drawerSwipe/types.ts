/** Calls `onToggle` for a swipe in from the left edge while the drawer is closed, and for one back while it is open. */
export type UseDrawerSwipe = (drawer: { enabled: boolean; open: boolean; onToggle: () => void }) => void;
