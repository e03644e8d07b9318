/**
 * Timing and measures shared by the onboarding screen, its parts and its pager.
 */
export const AUTO_ADVANCE_MS = 4000;
export const DOT = { size: 6, activeWidth: 35, gap: 6 };
export const SLIDE_H_MARGIN = 16;
export const SPACING = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 32 };
export const RADIUS = { pill: 999, lg: 16, md: 12, sm: 8 };
