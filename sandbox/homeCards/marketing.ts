/*
 * Builds the two marketing banners of the home cards, worded according to whether the caller is
 * insured.
 */
import type { MarketingItem } from "@/model/homeCards";

const appLink = (path: string) => `heliva://www.heliva.example/${path}`;

/**
 * Insured callers get a keyword instead of a link, and a discount as text instead of a number, so
 * readers must accept both forms.
 */
export function marketingBanners(origin: string, insured: boolean): MarketingItem[] {
  const look = (n: number) => ({ id: n, background: `${origin}/media/banners/${n}.svg`, cta_color: "#004182" });
  return [
    {
      ...look(4),
      title: "See a specialist",
      description: "Book a clinic visit or a video call in minutes.",
      cta_text: insured ? "See free doctors" : "Find a doctor",
      cta_link: insured ? "SHOW_FREE_DOCTORS" : appLink("pakistan/lahore/dermatologist"),
    },
    {
      ...look(1),
      title: "Lab tests for less",
      description: "At the lab, or sampled at home.",
      discount: insured ? "20% off" : 20,
      cta_text: "Book a test",
      cta_link: appLink("labs/available"),
    },
  ];
}
