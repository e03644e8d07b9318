/*
 * Describes the home screen's services as data: how each tile looks, where it leads and what must
 * happen first. `ServicesGrid` draws the list and `navigateToService` acts on its fields, so most
 * changes to a service need only an edit here.
 */
import { HomeImageAssets } from "@/assets/homeImageAssets";
import type { BookingType } from "@/state/slices/booking";

/**
 * Named because `ServicesGrid` treats this tile and the surgeries one specially, and finds them by
 * id.
 */
export const INSTANT_DOCTOR = 3;
export const SURGERIES = 4;
/**
 * Serves as both the lab tile's id and the `id` parameter of the labs list, which is why an id may
 * be a string.
 */
const LAB_SPECIALTIES = "253,255";

export interface Service {
  id: number | string;
  label: string;
  icon: number;
  screen: "SelectSpeciality" | "SearchScreen" | "AvaiableLabsList" | "SurgeryScreen" | "MedicineStack";
  bookingType: BookingType;
  params?: object;
  /**
   * A guest goes to sign-in instead of to `screen`.
   */
  requiresAuth?: boolean;
  /**
   * Empties the lab cart on each press, even one that leads to sign-in first.
   */
  clearCart?: boolean;
  /** Where to start when `screen` is a stack of its own. */
  nestedScreen?: string;
  /**
   * Used only together with `nestedScreen`; on a clash, `params` override these.
   */
  nestedParams?: object;
}

/** The service tiles, in the order they show. */
export const serviceConfig: Service[] = [
  {
    id: INSTANT_DOCTOR,
    label: "Instant Doctor",
    icon: HomeImageAssets.instant,
    screen: "SelectSpeciality",
    bookingType: "INSTANT_VC",
    requiresAuth: true,
  },
  {
    id: 2,
    label: "Clinic Consultation",
    icon: HomeImageAssets.clinic,
    screen: "SearchScreen",
    bookingType: "OPD",
    params: { showVideoConsultationDoctors: false },
  },
  {
    id: 1,
    label: "Online Consultation",
    icon: HomeImageAssets.video,
    screen: "SearchScreen",
    bookingType: "VC",
    params: { showVideoConsultationDoctors: true },
  },
  {
    id: LAB_SPECIALTIES,
    label: "Laboratory Tests",
    icon: HomeImageAssets.lab,
    screen: "AvaiableLabsList",
    bookingType: "LAB",
    params: { id: LAB_SPECIALTIES, name: "Lab", type: "specialty" },
    requiresAuth: true,
    clearCart: true,
  },
  {
    id: SURGERIES,
    label: "Procedures & Surgeries",
    icon: HomeImageAssets.procedure,
    screen: "SurgeryScreen",
    bookingType: "SURGERY",
  },
  {
    id: 5,
    label: "Medicines",
    icon: HomeImageAssets.pill,
    screen: "MedicineStack",
    bookingType: "MEDICINE",
    requiresAuth: true,
    nestedScreen: "MedicineListing",
    nestedParams: { pharmacyId: 1 },
  },
];
