/*
 * Shapes a page of favorite doctors, sent beside the reply's own status and message.
 */
import type { Reply } from "./envelope";
import type { ServerId } from "./flags";

export interface FavoriteDoctor {
  doctor_id: ServerId;
  doctor_name: string;
  doctor_profile_image?: string;
  specializations?: string;
  degree?: string;
}

export interface FavoriteDoctorsPage extends Reply {
  /**
   * May be null or absent, so default it before iterating.
   */
  favorite_doctors?: FavoriteDoctor[] | null;
  /** The page size. */
  limit?: number | string;
}
