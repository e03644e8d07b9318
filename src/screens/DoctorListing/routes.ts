/*
 * Declares the four doctor listing routes and loads each screen through a dynamic import. Three of
 * them share the standard screen, and every route derives an identity from the parameters that
 * tell its listings apart.
 */
import { identityOf, route } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

import type { DoctorListingParams } from "./params";

/**
 * The url counts only when the two words give no identity, that is null or undefined.
 */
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
    // The third word has to count here, or lahore/dentist/gulberg and lahore/dentist would share
    // an identity.
    identity: (link) => identityOf([link.firstParam, link.secondParam, link.thirdParam]),
  }),
  // Nothing in the app opens this one.
  route("DoctorListingThree", {
    ...listing,
    identity: (link) => identityOf([link.firstParam, link.secondParam, link.thirdParam, link.forthParam]),
  }),
  userRoute("InsuranceDoctorListing", {
    screen: () => import("./insurance/InsuranceDoctorListing").then((file) => file.InsuranceDoctorListing),
    header: { title: "Search results" },
    identity: getIdForListing,
  }),
];
