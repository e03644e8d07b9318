/**
 * Turns arrow keys on a focused element into steps; other keys keep their usual effect.
 */
const STEPS: Partial<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

export const stepping = (step: (by: 1 | -1) => void) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const by = STEPS[event.key];
    if (!by) return;
    event.preventDefault();
    step(by);
  },
});
