import { box, disc, line, pick, svg, WHITE } from "./drawing";

const TABLES = ["#8A5A3B", "#2E5E6B", "#B98A5A", "#4B4F63"] as const;

/** The colours of the dish's bed, its pieces and its garnish. */
const FOODS = [
  ["#F5CF6B", "#B8642B", "#449942"],
  ["#E3B06B", "#FFD94A", "#E5533D"],
  ["#E8A93A", "#FFF6DD", "#327231"],
  ["#C9482B", "#8F3D1B", "#5DB85B"],
] as const;

function around(count: number, distance: number, draw: (x: number, y: number, n: number) => string) {
  const at = (turn: number) => Math.round(200 + distance * turn);
  return Array.from({ length: count }, (_, n) => {
    const angle = (2 * Math.PI * n) / count + distance;
    return draw(at(Math.cos(angle)), at(Math.sin(angle)), n);
  }).join("");
}

/** A plate of food, seen from above. */
export function meal(n: number) {
  const [bed, pieces, garnish] = pick(FOODS, n);
  return svg(
    400,
    400,
    box(0, 0, 400, 400, pick(TABLES, n)),
    line("M0 70h400M0 160h400M0 250h400M0 340h400", "#00000018", 2),
    disc(204, 208, 148, "#00000030"),
    disc(200, 200, 146, WHITE),
    disc(200, 200, 122, "#EDEEF1"),
    around(18, 94, (x, y, k) => disc(x, y, 19, pick(["#5DB85B", "#449942", "#E5533D"], k))),
    disc(200, 200, 86, bed),
    around(5, 46, (x, y) => disc(x, y, 21, pieces) + line(`M${x - 8} ${y - 4}l12-5`, "#FFFFFF55", 4)),
    around(10, 73, (x, y, k) => line(`M${x} ${y}l${k % 2 ? 6 : -3} 4`, k % 2 ? "#FFF6DD" : garnish, 4)),
    disc(200, 200, 11, garnish),
  );
}
