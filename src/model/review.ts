import type { ServerFlag } from "./flags";

export interface ReviewRecord {
  patient_name?: string;
  complete_review?: string;
  /** A display text, such as "3 weeks ago". */
  time?: string;
  recommended?: ServerFlag;
  verified?: ServerFlag;
}

export interface DoctorReviewsResponse {
  text_reviews?: ReviewRecord[];
  total_reviews?: number;
  config_param?: {
    free_text_reviews_page_size: number;
    /** How many more reviews one press of "Load More" reveals. */
    free_text_reviews_to_be_fetched: number;
  };
}
