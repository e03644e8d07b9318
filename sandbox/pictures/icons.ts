import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";

import { AMBER, BLUE, box, CORAL, disc, line, NAVY, shape, SKY, svg, WHITE } from "./drawing";

const SPECIALTIES = join(__dirname, "../../src/assets/images/specialties");

/** The specialty keys whose picture goes by another name. */
const SPECIALTY_FILES = new Map([["cosmetic-surgeon", "cosmetologist"]]);

// The payment marks are outlines, so they stay legible when the checkout greys out a method by tinting it.
const MARKS = new Map(
  Object.entries({
    cash:
      line("M8 12h32q4 0 4 4v16q0 4-4 4H8q-4 0-4-4V16q0-4 4-4m3 12h1m24 0h1", "#327231", 3.5) +
      disc(24, 24, 6, "#5DB85B"),
    card:
      box(4, 16, 40, 6, NAVY) +
      line("M8 10h32q4 0 4 4v20q0 4-4 4H8q-4 0-4-4V14q0-4 4-4", NAVY, 3.5) +
      line("M11 30h9", AMBER, 4),
    "jazz-cash":
      line("M17 5h14q5 0 5 5v28q0 5-5 5H17q-5 0-5-5V10q0-5 5-5", "#C2413A", 3.5) +
      line("M27 15v13c0 6-8 6-8 1", "#DD8F1C", 4),
    "easy-paisa":
      line("M5 24a19 19 0 1 0 38 0 19 19 0 1 0-38 0", "#449942", 3.5) +
      line("M20 34V15h5a6 6 0 0 1 0 12h-5", "#327231", 4),
    "lose-weight": line("M13 7h22q7 0 7 7v20q0 7-7 7H13q-7 0-7-7V14q0-7 7-7m2 13q9-9 18 0m-9 6 3-7", "#F58220", 3.5),
    "get-fitter": line("M14 12v24m20-24v24M7 18v12m34-12v12M14 24h20", "#00AEEF", 4.5),
    "sleep-better": shape("M22 6a18 18 0 1 0 20 21A15 15 0 0 1 22 6", "#663399") + disc(35, 13, 2.5, "#663399"),
    "eat-healthier": line("M24 17c-19-8-22 15-9 24q4 3 9 0 5 3 9 0c13-9 10-32-9-24q0-9 7-11", "#00A651", 3.5),
    bank: shape("M24 4l20 11v4H4v-4z", NAVY) + line("M11 24v11m13-11v11m13-11v11", BLUE, 5) + line("M6 42h36", NAVY, 4),
    wallet:
      line("M36 14V7H10q-5 0-5 4v25q0 5 5 5h28q4 0 4-4V19q0-4-4-4H10q-5 0-5-4", NAVY, 3.5) + disc(33, 28, 3.5, AMBER),
    medicine:
      shape("M15 15l8-8a12.7 12.7 0 0 1 18 18l-8 8z", CORAL) + shape("M15 15l-8 8a12.7 12.7 0 0 0 18 18l8-8z", SKY),
    "instant-call":
      box(3, 11, 31, 26, NAVY, 6) + shape("M35 21l10-6v18l-10-6z", BLUE) + shape("M21 15l-9 11h6l-2 7 9-11h-6z", AMBER),
    "health-connect":
      line("M8 24a11 11 0 1 0 22 0 11 11 0 1 0-22 0", NAVY, 4.5) +
      line("M18 24a11 11 0 1 0 22 0 11 11 0 1 0-22 0", "#DD8F1C", 4.5),
    "smart-watch":
      box(17, 3, 14, 42, SKY, 4) + box(11, 11, 26, 26, NAVY, 8) + line("M16 24h4l3-6 3 12 2-6h4", AMBER, 2.5),
    distance: line("M24 43C14 32 10 26 10 19a14 14 0 0 1 28 0c0 7-4 13-14 24", NAVY, 3.5) + disc(24, 19, 5, AMBER),
    "floors-climbed": line("M6 41h9V30h10V20h9V9h8", NAVY, 3.5) + line("M8 19 18 9m-7 0h7v7", AMBER, 3.5),
    "heart-rate": line("M24 41C-9 19 15-3 24 14c9-17 33 5 0 27", NAVY, 3.5) + line("M15 24h5l3-4 3 9 2-5h5", AMBER, 3),
    "breathing-rate":
      line("M5 18h20a6 6 0 1 0-5-9M5 33h22a5 5 0 1 1-4 8", NAVY, 3.5) + line("M5 26h32a6 6 0 1 0-4-10", AMBER, 3.5),
    "blood-oxygen": line("M24 5c9 11 14 17 14 24a14 14 0 0 1-28 0c0-7 5-13 14-24", NAVY, 3.5) + disc(24, 29, 5, AMBER),
    "health-plan":
      shape("M24 3q9 6 18 7v15c0 11-8 17-18 21C14 42 6 36 6 25V10q9-1 18-7z", NAVY) +
      line("M24 16v16m-8-8h16", WHITE, 4.5),
  }),
);

/** A payment method's or a service's mark, or the picture of a specialty by its key. */
export function icon(name: string) {
  const mark = MARKS.get(name);
  if (mark) return svg(48, 48, mark);
  if (!/^[a-z-]+$/.test(name)) return undefined;
  const file = join(SPECIALTIES, `${SPECIALTY_FILES.get(name) ?? name}.svg`);
  return existsSync(file) ? readFileSync(file, "utf8") : undefined;
}
