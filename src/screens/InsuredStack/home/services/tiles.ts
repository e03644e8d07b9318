/*
 * Turns the service options of the home's data into tiles with a colour, a picture and a mark for
 * cover, and holds small helpers for their words and press logging. Service tiles get their look
 * from a map by id, claim tiles from claimTile.
 */
import { HomeImageAssets } from "@/assets/homeImageAssets";
import { colorScheme } from "@/components/tokens/colorScheme";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";
import type { InsuredHomeData, InsuredServiceOption } from "@/model/insuredHome";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";

export type Tile = InsuredServiceOption & { color?: string; image?: number; is_covered?: boolean };

const { tile: tint } = insuredHomeColors;

const EnableServicesData = new Map([
  ["VC", { color: tint.video, image: HomeImageAssets.onlineConsultation }],
  ["OPD", { color: tint.clinic, image: HomeImageAssets.consultation }],
  ["LAB", { color: tint.lab, image: HomeImageAssets.cashlessLab }],
  ["PHARMACY", { color: tint.pharmacy, image: HomeImageAssets.medicine }],
  ["SURGERY", { color: tint.surgery, image: HomeImageAssets.surgery_card_icon }],
  ["INSTANT", { color: tint.instant, image: HomeImageAssets.instant_consultation }],
]);

/**
 * The look is spread after the option, so it replaces a colour or image of the option's own. An id
 * without an entry in the map adds nothing and its tile is still listed. A missing list counts as
 * empty.
 */
const tilesOf = (options: InsuredServiceOption[] | undefined, is_covered: boolean): Tile[] =>
  (options ?? []).map((option) => ({ ...option, ...EnableServicesData.get(option.id), is_covered }));

/**
 * Covered services come first, and the order within each list is kept. An id in both lists gives
 * two tiles that differ in is_covered.
 */
export const serviceTiles = (data: InsuredHomeData) => [
  ...tilesOf(data.covered_options, true),
  ...tilesOf(data.non_covered_options, false),
];

export const tracksClaims = ({ id }: InsuredServiceOption) => id === "TRACK_CLAIMS";

/**
 * Leaves is_covered unset, and any id other than "TRACK_CLAIMS" gets the picture for raising a
 * claim.
 */
export const claimTile = (option: InsuredServiceOption): Tile => ({
  ...option,
  color: colorScheme.AppLightGray,
  image: tracksClaims(option) ? HomeImageAssets.manageClaim : HomeImageAssets.raisClaim,
});

/**
 * Missing and empty words are dropped before joining, so "Lab", undefined, "Tests" gives "Lab
 * Tests" without a double space.
 */
export const joinWords = (...words: (string | undefined)[]) => words.filter(Boolean).join(" ");

export const logTilePress = ({ bold_text, light_text }: Tile) =>
  AnalyticsService.logUserAction("click", "card", {
    entity_name: joinWords(bold_text, light_text),
    screen_name: "insurance-home",
    source_of_action: "insurance-home",
  });
