import { AMBER, box, line, pick, SCHEMES, shape, svg, WHITE } from "./drawing";

type Emblem = (color: string) => string;

const flask: Emblem = (color) =>
  shape("M36 56h24l6 14H30z", AMBER) + line("M40 26h16m-13 0v17L30 66q-2 5 4 5h28q6 0 4-5L53 43V26", color, 4.5);
const helix: Emblem = (color) =>
  line("M40 30h16M40 66h16", AMBER, 4) + line("M34 24c0 24 28 24 28 48m0-48c0 24-28 24-28 48", color, 5);
const drop: Emblem = (color) =>
  shape("M48 22c11 13 19 22 19 33a19 19 0 0 1-38 0c0-11 8-20 19-33z", color) + line("M48 47v16m-8-8h16", AMBER, 5);
const capsule: Emblem = (color) =>
  shape("M39 39 49 29a12.7 12.7 0 0 1 18 18L57 57z", AMBER) + shape("M39 39 29 49a12.7 12.7 0 0 0 18 18l10-10z", color);
const mortar: Emblem = (color) =>
  line("M50 46l14-19", AMBER, 7) + shape("M25 44h46c0 11-5 18-12 22l3 6H34l3-6c-7-4-12-11-12-22z", color);
const shield: Emblem = (color) =>
  shape("M48 22q10 7 21 8v18c0 14-9 21-21 26-12-5-21-12-21-26V30q11-1 21-8z", color) +
  line("M39 48l7 7 12-14", AMBER, 5);
const chevrons: Emblem = (color) => line("M28 50l20-20 20 20", color, 8) + line("M34 66l14-14 14 14", AMBER, 8);
const umbrella: Emblem = (color) =>
  line("M48 48v19c0 7-10 7-10 0", AMBER, 4.5) + shape("M23 50a25 25 0 0 1 50 0q-8-6-16 0-9-6-18 0-8-6-16 0z", color);
const sprout: Emblem = (color) =>
  shape("M46 70C30 70 24 60 24 44c15 0 22 9 22 26z", AMBER) + shape("M50 70c-3-28 5-43 23-45 3 26-4 41-23 45z", color);

const EMBLEMS = {
  lab: [flask, helix, drop],
  pharmacy: [capsule, mortar, sprout],
  company: [shield, chevrons, umbrella, sprout],
  any: [shield, flask, capsule, chevrons, helix, mortar, umbrella, drop, sprout],
} as const;

export type Trade = keyof typeof EMBLEMS;

/** The logo of an invented business. */
export function logo(trade: Trade, n: number) {
  const emblem = pick(EMBLEMS[trade], n);
  return svg(96, 96, box(0, 0, 96, 96, pick(SCHEMES, n).strong, 22), emblem(WHITE));
}
