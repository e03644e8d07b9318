import { NAVY } from "./navy";

/** What the redesigned screens and the fitness module paint with: layer (where a colour goes), then tone, then shade. */
export const palette = {
  background: {
    primary: {
      light: "#F1F6FB",
      quaternary: "#DFEBF6",
      tertiary: "#99B3CD",
      secondary: "#1F5891",
      default: NAVY,
      emphasis: "#003263",
    },
    accent: { secondary: "#F9EDD8", tertiary: "#F3D7B1", default: "#DF9D3E", emphasis: "#DD8F1C" },
    gray: { secondary: "#F7F8FA", placeholder: "#F7F8FB", tertiary: "#EDEEF1", disable: "#D9DBDB", white: "#FFFFFF" },
    danger: { light: "#FEF2F2", default: "#FEE2E2", emphasis: "#DC2626" },
    success: { light: "#DFF1DF", default: "#5DB85B" },
    info: { default: "#F1F8FF", emphasis: "#BBDEFF" },
    additional: {
      yellow: "#FFB710",
      white: "#FFFFFF",
      whatsApp: "#128C4A",
      skyBlue: "#7CB2D8",
      warmYellow: "#E7D782",
      aquaGreen: "#65ECCA",
    },
    skeleton: "#E3E9EF",
  },
  content: {
    primary: { default: NAVY, emphasis: "#003263", darker: "#0B2A4A", light: "#F1F6FB" },
    accent: { default: "#DD8F1C", emphasis: "#55390D" },
    gray: {
      disable: "#B2B8BE",
      tertiary: "#88919A",
      secondary: "#656E77",
      default: "#363B3F",
      muted: "#44474D",
      emphasis: "#1D1F21",
      white: "#FFFFFF",
      black: "#000000",
    },
    danger: { emphasis: "#B91C1C" },
    success: { default: "#5DB85B", emphasis: "#327231" },
    info: { default: "#0581F2" },
    additional: { white: "#FFFFFF" },
  },
  stroke: {
    primary: { light: "#DFEBF6", default: "#1F5891", emphasis: NAVY },
    accent: { default: "#DD8F1C", emphasis: "#A96E18" },
    gray: { light: "#E3E7EF", disable: "#EDEEF1", default: "#D9DBDB", rest: "#B2B8BE" },
    danger: { default: "#EF4444", emphasis: "#DC2626" },
    success: { default: "#5DB85B", emphasis: "#449942" },
  },
};
