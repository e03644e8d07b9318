import { AMBER, box, CORAL, disc, line, pick, SCHEMES, shape, SKY, svg, WHITE } from "./drawing";

type Block = { x: number; width: number; floors: number };
type Plan = { wings: Block[]; main: Block };

const GROUND = 160;
const FLOOR = 18;

/** The main block has the entrance and stands before the wings. */
const PLANS: readonly [Plan, ...Plan[]] = [
  { wings: [{ x: 28, width: 144, floors: 3 }], main: { x: 68, width: 64, floors: 4 } },
  { wings: [{ x: 96, width: 64, floors: 6 }], main: { x: 40, width: 80, floors: 3 } },
  { wings: [], main: { x: 44, width: 112, floors: 3 } },
  {
    wings: [
      { x: 32, width: 48, floors: 5 },
      { x: 120, width: 48, floors: 5 },
    ],
    main: { x: 68, width: 64, floors: 3 },
  },
  { wings: [{ x: 36, width: 80, floors: 3 }], main: { x: 94, width: 64, floors: 5 } },
];

const roofOf = ({ floors }: Block) => GROUND - floors * FLOOR - 10;

function block(plan: Block, wall: string, glass: string, trim: string) {
  const { x, width, floors } = plan;
  const roof = roofOf(plan);
  const columns = width / 16;
  const windows = Array.from({ length: columns * (floors - 1) }, (_, index) =>
    box(x + 3.5 + (index % columns) * 16, roof + 14 + Math.floor(index / columns) * FLOOR, 9, 10, glass, 1.5),
  );
  return box(x, roof, width, GROUND - roof, wall) + box(x - 3, roof - 4, width + 6, 6, trim, 3) + windows.join("");
}

const tree = (x: number) => disc(x, 138, 12, "#5DB85B") + line(`M${x} 140v20`, "#327231", 2.5);

export function hospital(n: number) {
  const { strong, pale } = pick(SCHEMES, n);
  const { wings, main } = pick(PLANS, n);
  const door = main.x + main.width / 2;
  const sign = roofOf(main) - 6;
  return svg(
    200,
    200,
    box(0, 0, 200, 200, pale),
    shape("M16 48a8 8 0 0 1 3-15 11 11 0 0 1 21-2 9 9 0 0 1 3 17z", WHITE, 0.8),
    ...wings.map((wing) => block(wing, SKY, WHITE, strong)),
    block(main, WHITE, SKY, strong),
    disc(door, sign, 14, CORAL),
    line(`M${door} ${sign - 7}v14m-7-7h14`, WHITE, 4.5),
    box(door - 11, GROUND - 18, 22, 18, strong),
    box(door - 17, GROUND - 22, 34, 5, AMBER, 2.5),
    tree(20),
    tree(181),
    box(0, GROUND, 200, 40, "#A9D8A4"),
    shape(`M${door - 11} ${GROUND}h22l16 40h-54z`, "#F1F6FB"),
  );
}
