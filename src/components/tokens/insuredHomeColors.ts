/** What the insured home adds to `colorScheme`. */
export const insuredHomeColors = {
  planTitle: { from: "#646464", to: "#E4E4E4" },
  balance: { remaining: "#A2A2DE", consumed: "#FF0000", limit: "#9E9E9E" },
  tile: {
    video: "rgba(254,203,137,0.30)",
    clinic: "rgba(177,240,233,0.30)",
    lab: "rgba(255,200,200,0.30)",
    pharmacy: "rgba(3,135,255,0.10)",
    surgery: "rgba(209,234,163,1)",
    instant: "rgb(255, 255, 255)",
  },
  skeleton: "rgba(0, 132, 255, 0.08)",
  thumbnail: "rgba(0,0,0,0.1)",
  playButton: "rgba(0,0,0,0.30)",
};
