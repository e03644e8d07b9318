// The app draws edge to edge, so the bar is always translucent.
export { useStatusBar as useFitStatusBar } from "@foundation/screen/useStatusBar";
