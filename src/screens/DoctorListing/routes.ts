import type { ServerId } from "@/model/flags";
import type { SelectedLocation } from "@/model/location";
import type { SearchItemType } from "@/model/search";
import { identityOf, route } from "@/Router/routeDefinition";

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

export type DoctorListingRoutes = {
  DoctorListing: DoctorListingParams | undefined;
  DoctorListingTwo: DoctorListingParams | undefined;
  DoctorListingThree: DoctorListingParams | undefined;
  InsuranceDoctorListing: InsuranceDoctorListingParams;
};

const getIdForListing = (params: Pick<DoctorListingParams, "firstParam" | "secondParam" | "url">) =>
  identityOf([params.firstParam, params.secondParam]) ?? identityOf([params.url]);

const listing = { screen: () => import("./standard/DoctorListing").then((file) => file.DoctorListing) };

const insured = {
  screen: () => import("./insured/InsuredDoctorListing").then((file) => file.InsuredDoctorListing),
  header: { title: "Doctors Listing" },
};

export const doctorListingRoutes = [
  route("DoctorListing", { ...listing, insured, identity: getIdForListing }),
  route("DoctorListingTwo", {
    ...listing,
    identity: (link) => identityOf([link.firstParam, link.secondParam, link.thirdParam]),
  }),
  route("DoctorListingThree", {
    ...listing,
    identity: (link) => identityOf([link.firstParam, link.secondParam, link.thirdParam, link.forthParam]),
  }),
  route("InsuranceDoctorListing", {
    screen: () => import("./insurance/InsuranceDoctorListing").then((file) => file.InsuranceDoctorListing),
    header: { title: "Search results" },
    identity: getIdForListing,
  }),
];
