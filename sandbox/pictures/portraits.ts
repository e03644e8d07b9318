import { box, pick, placed, SCHEMES, svg } from "./drawing";
import { figure, type Look } from "./figure";

export type Gender = "male" | "female";

const SKINS = [
  { light: "#E9B68C", shade: "#D29A6E" },
  { light: "#C98F63", shade: "#AE744B" },
  { light: "#F3CBA8", shade: "#DDAA83" },
  { light: "#AD7349", shade: "#925C37" },
  { light: "#DDA678", shade: "#C4895C" },
] as const;

const DARK_HAIR = ["#2A2330", "#46302A", "#1D1F2B"] as const;
const GREY_HAIR = "#80858F";
const HIJABS = ["#1F5891", "#B8475A", "#2E8B83", "#5B55A8", "#C97C12", "#46566B"] as const;

function ownTraits(gender: Gender, n: number): Pick<Look, "hairstyle" | "hairColor" | "beard" | "outfit"> {
  if (gender === "male") {
    return {
      hairstyle: pick(["parted", "cropped", "wavy", "parted", "balding", "cropped"], n),
      hairColor: n % 6 === 4 || n % 11 === 9 ? GREY_HAIR : pick(DARK_HAIR, n),
      beard: pick(["none", "full", "none", "moustache", "full", "goatee", "none"], n),
      outfit: pick(["coatAndTie", "coat", "scrubs", "coatAndTie"], n),
    };
  }
  const hairstyle = pick(["long", "hijab", "bun", "hijab", "bob", "long", "hijab", "bob"], n);
  return {
    hairstyle,
    hairColor: hairstyle === "hijab" ? pick(HIJABS, Math.floor(n / 2)) : pick(DARK_HAIR, n),
    beard: "none",
    outfit: pick(["coat", "coat", "scrubs"], n),
  };
}

export const doctorFigure = (gender: Gender, n: number) =>
  figure({
    ...ownTraits(gender, n),
    skin: pick(SKINS, n),
    glasses: pick([false, false, false, true, true, false, false, true, false], n),
    clothColor: pick(SCHEMES, n * 2).strong,
  });

export function portrait(gender: Gender, n: number) {
  const ground = pick(SCHEMES, gender === "male" ? n : n + 3).pale;
  return svg(200, 200, box(0, 0, 200, 200, ground), placed(-8, -14, 1.08, doctorFigure(gender, n)));
}
