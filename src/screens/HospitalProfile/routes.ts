/*
 * Defines the routes of the hospital screens and adds their parameters to the app's typed route
 * list. Both detail routes open the same screen and differ in what makes up their identity.
 */
import type { ServerId } from "@/model/flags";
import type { CampaignDoctor } from "@/model/hospital";
import { identityOf, route } from "@/navigation/routeDefinition";

interface HospitalDetailParams {
  id?: ServerId;
  /** A search hit that names the hospital. */
  item?: { id: ServerId };
  /** The slug of a speciality to select, from a link. */
  speciality?: string;
  /** The opening screen, for analytics. */
  source?: string;
  title?: string;
  onlyBookable?: boolean;
}

interface HospitalDoctorsParams {
  hospitalName: string;
  doctorListing: CampaignDoctor[];
  referralCode: string;
  campaignType: string;
  type: string;
}

/**
 * Merges with the interface of that module, so the screen props know these names. A new route
 * needs an entry here as well as in the list below.
 */
declare module "@/navigation/routeParams" {
  interface RouteParams {
    HospitalDetail: HospitalDetailParams;
    HospitalDetailTwo: HospitalDetailParams;
    HospitalDoctors: HospitalDoctorsParams;
  }
}

/**
 * The import runs when the function is called, so the screen's module is not loaded along with the
 * route list.
 */
const profile = {
  screen: () => import("./HospitalDetail").then((file) => file.HospitalDetail),
  header: { title: "Hospital Detail" },
};

/**
 * The speciality counts towards the identity of the second detail route only; the first goes by
 * the id alone.
 */
export const hospitalProfileRoutes = [
  route("HospitalDetail", { ...profile, identity: ({ id }) => identityOf([id]) }),
  route("HospitalDetailTwo", { ...profile, identity: ({ id, speciality }) => identityOf([id, speciality], " ") }),
  route("HospitalDoctors", { screen: () => import("./campaign/HospitalDoctors").then((file) => file.HospitalDoctors) }),
];
