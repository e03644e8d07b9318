import { banner, videoStill } from "./banners";
import { hospital } from "./hospitals";
import { icon } from "./icons";
import { logo } from "./logos";
import { meal } from "./meals";
import { medicineBottle, medicinePack } from "./medicines";
import { portrait } from "./portraits";

/** Each series has a picture for every whole number, found at its prefix followed by that number. */
const SERIES = new Map<string, (n: number) => string>([
  ["portraits/male-", (n) => portrait("male", n)],
  ["portraits/female-", (n) => portrait("female", n)],
  ["hospitals/", hospital],
  ["logos/", (n) => logo("any", n)],
  ["logos/lab-", (n) => logo("lab", n)],
  ["logos/pharmacy-", (n) => logo("pharmacy", n)],
  ["logos/company-", (n) => logo("company", n)],
  ["medicines/pack-", medicinePack],
  ["medicines/bottle-", medicineBottle],
  ["banners/", banner],
  ["meals/", meal],
  ["videos/", videoStill],
]);

/** The SVG text for a path below /media/, such as "portraits/female-3.svg" or "icons/cash.svg". */
export function pictureAt(path: string) {
  const [, iconName] = /^icons\/(.+)\.svg$/.exec(path) ?? [];
  if (iconName) return icon(iconName);
  const [, prefix = "", number] = /^(\D+)(\d+)\.svg$/.exec(path) ?? [];
  return SERIES.get(prefix)?.(Number(number));
}
