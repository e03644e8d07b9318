/*
 * Chooses the notes to show with a booking. A video consultation is tested first, so it wins over
 * a discount, and a booking that is neither gets undefined.
 */
import { IC_LISTING_DISCOUNT, IC_VIDEO_BLUE } from "@/assets/imageAssets";
import type { BookingFacts } from "@/model/slots";

type Terms = BookingFacts["terms_conditions"];

const videoConsultationTerms = (terms: Terms) => (Array.isArray(terms) ? terms : []);
/**
 * Splits on both line endings, so "a\r\nb" gives ["a", "b"]; an array, an empty string or a
 * missing value gives no points.
 */
const discountTerms = (terms: Terms) => (typeof terms === "string" && terms ? terms.split(/\r?\n/) : []);

/** The notes that apply to a booking, and the page of the web site that holds the rest. */
export function termsOf(booking: Partial<BookingFacts>) {
  const { video_consultation, discount_available, covered_by_insurance, fee, terms_conditions } = booking;
  if (video_consultation === "1") {
    return {
      heading: "Important info about your video consultation",
      icon: IC_VIDEO_BLUE,
      points: videoConsultationTerms(terms_conditions),
      page: "terms-of-use",
    };
  }
  // The comparisons are strict, so a booking without covered_by_insurance gets no discount notes.
  if (discount_available === 1 && covered_by_insurance === false && fee !== "FREE") {
    return {
      heading: "Discount information",
      icon: IC_LISTING_DISCOUNT,
      points: discountTerms(terms_conditions),
      page: "payments-terms-and-conditions",
    };
  }
  return undefined;
}
