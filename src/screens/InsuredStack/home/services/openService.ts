/*
 * Decides which screen a service tile leads to and with which parameters. OPD and VC tiles
 * normally take two steps: openService asks the caller for a speciality, and the caller passes the
 * chosen one to openSpeciality with the same tile. Other known tiles navigate directly. The
 * context carries what both steps need: navigation, store dispatch, location and the plan's
 * balance.
 */
import { DOMAIN } from "@/api/core/bases";
import { appendQueryParam } from "@/api/core/wire";
import type { InsuredSpeciality } from "@/model/insuredHome";
import type { SelectedLocation } from "@/model/location";
import { NavigateTo, PushToStack, type ScreenContext } from "@/navigation/NavigationHelpers";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { clearLabCart } from "@/state/slices/labTest";
import { currentUser, type AppDispatch } from "@/state/store";
import { log } from "@platform/log";

import type { Tile } from "./tiles";

export type VisitType = "OPD" | "VC";

export interface ServiceContext extends ScreenContext {
  dispatch: AppDispatch;
  location: SelectedLocation;
  opdBalance: number | undefined;
  askForSpeciality: (tile: Tile, type: VisitType) => void;
}

const addressOf = ({ end_point }: Tile) => DOMAIN + (end_point ?? "");

function openPharmacy({ pharmacy_id: pharmacyId, end_point, options }: Tile, context: ScreenContext) {
  // The order matters: a pharmacy id wins over any end point, so id 4 with "BOTH" opens the
  // listing of pharmacy 4. An end point that matches none of the cases falls through to the start
  // of MedicineStack.
  if (pharmacyId) NavigateTo(context, "MedicineStack", { screen: "MedicineListing", params: { pharmacyId } });
  else if (end_point === "BOTH") NavigateTo(context, "MedicineAndDiscountSelection", { options });
  else if (end_point === "MEDICINE_DELIVERY") NavigateTo(context, "Pharmacy");
  else if (end_point === "DISCOUNTED_MEDICINE") NavigateTo(context, "AvailablePharmacies");
  else NavigateTo(context, "MedicineStack");
}

/** Leads from a tile to the feature that serves it. A kind of service that this version does not know leads nowhere. */
export function openService(tile: Tile, context: ServiceContext) {
  const city = context.location.name;
  // Must come before the switch: an OPD tile marked is_gp_only goes straight to the doctors,
  // without the question for a speciality.
  if (tile.is_gp_only)
    return NavigateTo(context, "InsuranceDoctorListing", { url: addressOf(tile), TYPE: tile.id, city });

  switch (tile.id) {
    case "OPD":
    case "VC":
      return context.askForSpeciality(tile, tile.id);
    case "PHARMACY":
      return openPharmacy(tile, context);
    case "LAB":
      // The lab cart is emptied before the list opens, so a visit through this tile starts without
      // earlier choices.
      context.dispatch(clearLabCart());
      return NavigateTo(context, "AvaiableLabsList", { is_covered: tile.is_covered });
    case "SURGERY":
      return NavigateTo(context, "SurgeryScreen", { uri: tile.end_point });
    case "INSTANT":
      // The type passed on is "VC" and not the tile's own id, so an instant consultation counts as
      // a video visit on the next screen.
      return NavigateTo(context, "InstantConsultationSpeciality", { endpointUrl: addressOf(tile), TYPE: "VC", city });
  }
}

/** Lists a speciality's doctors, and notes the balance that a booking with one of them is paid from. */
export function openSpeciality(
  item: InsuredSpeciality,
  { tile, type }: { tile: Tile; type: VisitType },
  context: ServiceContext,
) {
  const { location, opdBalance } = context;
  // A covered tile draws on the plan's balance, any other on the user's wallet.
  const balance = tile.is_covered ? opdBalance : currentUser().wallet_amount;
  // The write is not awaited, so navigation goes ahead at once and a failed write leaves only a
  // warning in the log. A missing balance is stored as 0, which replaces the amount of an earlier
  // choice.
  setData(AppStorageKeys.WALLET_AMOUNT, balance ?? 0).catch(() => log.warn("Could not store the balance"));

  if (tile.is_covered) {
    // End point "doctors?a=1" with speciality 15 in Wah Cantt ends in
    // "doctors?a=1&specialization=15&city=Wah Cantt". The city can be added with a plain "&"
    // because the speciality has already started the query.
    const url = `${appendQueryParam(addressOf(tile), "specialization", item.id)}&city=${location.name}`;
    NavigateTo(context, "InsuranceDoctorListing", { url, TYPE: type, city: location.name, item });
  } else {
    PushToStack(context, "DoctorListing", {
      item: { type: "speciality", ...item },
      location,
      shouldApplyHelivaCareFilter: false,
    });
  }
}
