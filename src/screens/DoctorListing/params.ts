import type { ServerId } from "@/model/flags";
import type { SelectedLocation } from "@/model/location";
import type { SearchItemType } from "@/model/search";

/** What a listing is for. */
export interface ListingItem {
  type: SearchItemType | "speciality" | "insurance";
  id?: ServerId;
  name?: string;
  title?: string;
  key?: string;
  packageType?: string;
}

export interface DoctorListingParams {
  item?: ListingItem;
  location?: SelectedLocation | null;
  query?: string;
  videoConsultationFilter?: boolean;
  /** "vc", "heliva_care" or "online_now". */
  otherFilter?: string;
  shouldApplyHelivaCareFilter?: boolean;
  shouldApplyOnlineNowFilter?: boolean;
  /** After a refunded instant consultation, the way back is Home. */
  fromRefund?: boolean;

  /** A listing page of the web site, from a link or a push. */
  url?: string;
  docId?: string;
  sortByRating?: string | boolean;

  /** The path words and query keys of a listing link. */
  firstParam?: string;
  secondParam?: string;
  thirdParam?: string;
  forthParam?: string;
  "heliva-care"?: string | boolean;
  "online-now"?: string | boolean;
}

export interface InsuranceDoctorListingParams {
  /** The address of the listing request. */
  url: string;
  /** "VC" lists video consultations, anything else clinic visits. */
  TYPE?: string;
  city?: string;
  item?: { name?: string };
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    DoctorListing: DoctorListingParams | undefined;
    DoctorListingTwo: DoctorListingParams | undefined;
    DoctorListingThree: DoctorListingParams | undefined;
    InsuranceDoctorListing: InsuranceDoctorListingParams;
  }
}
