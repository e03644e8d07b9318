import { type BannerOf, flattenBanners } from "@/model/homeBanners";
import type { HomeBanner, HomeCardGroup } from "@/model/homeCards";

/** The kinds that the insured home has a card for. Ordered medicines and surgeries are listed under Bookings alone. */
const KINDS = [
  "upcoming_appointment",
  "upcoming_lab_appointment",
  "missing_feedback",
  "reminder_appointment",
  "marketing_banner",
  "instant_consultations_queue",
] as const;

export type InsuredCard = BannerOf<(typeof KINDS)[number]>;

const hasCard = (banner: HomeBanner): banner is InsuredCard => KINDS.some((kind) => kind === banner.banner_type);

export const insuredCards = (groups: HomeCardGroup[]) => flattenBanners(groups).filter(hasCard);
