/** What only the classic call screens use. */
export const callColors = {
  strike: "#FF3535",
  fairSignal: "#FF9E15",
  noSignal: "#A4A4A4",
  bar: "rgba(35, 36, 38, 0.82)",
  veil: "rgba(255, 255, 255, 0.6)",
};
