/*
 * Serves two fixed notice pages about planned surgeries, the first linking to the second through
 * the request's origin.
 */
import type { Api } from "../core/api";
import { noticePage } from "../payments/gateway/pages";

/**
 * Examples only: the page's sentence ends with "and more".
 */
const PROCEDURES = ["Cataract surgery", "Gallbladder removal", "Knee replacement"];

export function surgeryPageRoutes(api: Api) {
  api.get("surgeries", ({ origin }) =>
    noticePage(
      "Planned surgeries",
      `A coordinator guides you from the first visit to recovery: ${PROCEDURES.join(", ")} and more.`,
      { label: "How it works", href: `${origin}/surgeries/steps` },
    ),
  );
  api.get("surgeries/steps", () =>
    noticePage("How it works", "Tell us what you need, meet a surgeon, and choose a date."),
  );
}
