import { AMBER, disc, line, NAVY, shape, WHITE } from "./drawing";

/** What lies behind the head, and what falls over the forehead. */
const HAIRSTYLES = {
  parted: {
    back: "",
    front: "M66 86c-7-22-2-38 12-43 8-12 38-13 47 0 13 6 14 24 9 43l-6-21c-14 3-33 1-46-6-6 4-10 12-11 21z",
  },
  cropped: { back: "", front: "M66 86c-5-32 8-49 34-49s39 17 34 49l-5-8-3-16c-16-5-36-5-52 0l-3 16z" },
  wavy: {
    back: "",
    front:
      "M66 86c-6-8-8-18-3-24-2-10 4-18 12-19 3-9 15-12 22-8 8-5 20-2 24 5 10 0 17 9 15 18 6 7 4 19-2 28l-7-22c-6 3-13 2-18-2-7 4-15 4-21 0-4 3-10 4-15 3z",
  },
  balding: { back: "", front: "M66 87c-5-14-3-27 8-35-1 10-1 19-3 28zm68 0c5-14 3-27-8-35 1 10 1 19 3 28z" },
  long: {
    back: "M59 82c0-31 16-47 41-47s41 16 41 47c0 26 12 42 6 70H53c-6-28 6-44 6-70z",
    front: "M65 90c-3-34 12-51 35-51s38 17 35 51c-10-7-19-19-23-32-9 15-27 26-47 32z",
  },
  bob: {
    back: "M58 82c0-31 17-47 42-47s42 16 42 47c0 18 7 30 0 43-14 7-70 7-84 0-7-13 0-25 0-43z",
    front: "M65 90c-3-34 12-51 35-51s38 17 35 51c-21-5-38-16-47-31-4 13-12 24-23 31z",
  },
  bun: {
    back: "M84 36a16 15 0 1 1 32 0 16 15 0 1 1-32 0",
    front: "M66 88c-6-32 9-51 34-51s40 19 34 51c-7-15-23-19-34-33-11 14-27 18-34 33z",
  },
  hijab: { back: "", front: "" },
};

const BEARDS = {
  none: "",
  full: "M67 86c3 12 7 18 14 18 5-5 12-6 19-4 7-2 14-1 19 4 7 0 11-6 14-18 3 28-11 47-33 47s-36-19-33-47z",
  moustache: "M85 107c2-7 9-8 15-6 6-2 13-1 15 6-5-1-10-1-15-2-5 1-10 1-15 2z",
  goatee: "M84 110c0-9 8-11 16-9 8-2 16 0 16 9 0 12-6 19-16 19s-16-7-16-19z",
};

export type Look = {
  skin: { light: string; shade: string };
  hairstyle: keyof typeof HAIRSTYLES;
  /** Of the hair, or of the hijab. */
  hairColor: string;
  beard: keyof typeof BEARDS;
  glasses: boolean;
  outfit: "coat" | "coatAndTie" | "scrubs";
  clothColor: string;
};

const INK = "#2A2330";
const SHOULDERS = "M24 200c0-36 14-51 60-63h32c46 12 60 27 60 63z";

function clothes({ outfit, clothColor, skin }: Look) {
  const neck = shape("M87 112h26v26l-13 17-13-17z", skin.shade);
  if (outfit === "scrubs") {
    return shape(SHOULDERS, clothColor) + shape("M80 138l7-2h26l7 2-20 27z", INK, 0.2) + neck;
  }
  const hasTie = outfit === "coatAndTie";
  return [
    shape(SHOULDERS, WHITE),
    shape("M83 137h34l-6 63H89z", hasTie ? "#CFE2F5" : clothColor),
    neck,
    hasTie ? shape("M100 148l6 6-3 6 5 40H92l5-40-3-6z", clothColor) : "",
    hasTie ? shape("M86 133l14 15-9 9-8-19zm28 0-14 15 9 9 8-19z", "#E9F2FB") : "",
    line("M82 138l-11 25 11 5-5 7 12 25m29-62 11 25-11 5 5 7-12 25", "#C5D6E8", 2),
  ].join("");
}

function stethoscope({ outfit }: Look) {
  const tube = outfit === "scrubs" ? "#E9F2FB" : NAVY;
  return [
    line("M78 139c-13 5-17 16-16 29m-9 24c-3-14 0-24 9-24s12 10 9 24m51-53c13 5 17 17 16 35", tube, 3.5),
    disc(138, 180, 8, tube),
    disc(138, 180, 4.5, AMBER),
  ].join("");
}

function face({ skin, beard, hairColor, hairstyle, glasses }: Look) {
  const hidesMouth = beard === "full" || beard === "goatee";
  const lenses = "M77 87a10 9.5 0 1 0 20 0 10 9.5 0 1 0-20 0m26 0a10 9.5 0 1 0 20 0 10 9.5 0 1 0-20 0";
  return [
    shape("M67 78c0-24 13-37 33-37s33 13 33 37v10c0 22-15 38-33 38S67 110 67 88z", skin.light),
    shape("M74 100a6 4 0 1 0 12 0 6 4 0 1 0-12 0m40 0a6 4 0 1 0 12 0 6 4 0 1 0-12 0", "#E8604C", 0.18),
    beard === "none" ? "" : shape(BEARDS[beard], hairColor),
    hidesMouth ? shape("M89 108q11-3 22 0c0 12-22 12-22 0z", skin.light) : "",
    shape("M91 108q9 2 18 0c-2 9-16 9-18 0z", WHITE),
    line("M101 89l2.5 8q-2 2.5-5.5 2", skin.shade, 2.2),
    disc(87, 87, 3, INK),
    disc(113, 87, 3, INK),
    line("M81 77q6-4 12-1m14 0q6-3 12 1", hairstyle === "hijab" ? INK : hairColor, 2.6),
    glasses ? line(`${lenses}M97 86q3-2 6 0m-26 0-9-2m55 2 9-2`, INK, 1.8) : "",
  ].join("");
}

function hijab(color: string) {
  const scarf =
    "M58 82c0-31 17-48 42-48s42 17 42 48c0 20-3 33-9 45l5 16c-8 16-22 25-38 25s-30-9-38-25l5-16c-6-12-9-25-9-45z";
  return {
    back: shape(scarf, color) + shape("M68 124c14 18 44 22 63-2-8 28-44 34-63 2z", INK, 0.16),
    front: shape("M65 94c-4-36 11-56 35-56s39 20 35 56c-4-18-15-32-35-39-20 7-31 21-35 39z", color),
  };
}

/** A doctor's head and shoulders, standing on the lower edge of a square of 200. */
export function figure(look: Look) {
  if (look.hairstyle === "hijab") {
    const { back, front } = hijab(look.hairColor);
    return clothes(look) + stethoscope(look) + back + face(look) + front;
  }
  const { back, front } = HAIRSTYLES[look.hairstyle];
  return [
    back && shape(back, look.hairColor),
    clothes(look),
    stethoscope(look),
    disc(66, 91, 6.5, look.skin.shade),
    disc(134, 91, 6.5, look.skin.shade),
    face(look),
    shape(front, look.hairColor),
  ].join("");
}
