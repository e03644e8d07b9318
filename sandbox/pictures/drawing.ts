export const NAVY = "#004182";
export const BLUE = "#1F5891";
export const SKY = "#BBDEFF";
export const AMBER = "#FFB710";
export const CORAL = "#EF6A5B";
export const WHITE = "#FFFFFF";

/** A strong colour with the pale ground that suits it. */
export const SCHEMES = [
  { strong: BLUE, pale: "#DFEBF6" },
  { strong: "#2E8B83", pale: "#D9F0EC" },
  { strong: "#C97C12", pale: "#F9EDD8" },
  { strong: "#5B55A8", pale: "#E6E4F7" },
  { strong: "#449942", pale: "#DFF1DF" },
  { strong: "#B8475A", pale: "#FBE6E6" },
  { strong: "#0165C1", pale: "#D6EAFF" },
] as const;

/** Goes round the choices. Lists of different lengths drift apart, so neighbouring numbers differ in every trait. */
export const pick = <const Choices extends readonly [unknown, ...unknown[]]>(
  choices: Choices,
  n: number,
): Choices[number] => choices[n % choices.length] ?? choices[0];

export const svg = (width: number, height: number, ...layers: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${layers.join("")}</svg>`;

export const shape = (path: string, fill: string, opacity = 1) =>
  `<path d="${path}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;

export const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const placed = (x: number, y: number, scale: number, ...layers: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${layers.join("")}</g>`;
