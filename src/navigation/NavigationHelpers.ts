import { CommonActions, DrawerActions, type NavigationAction, StackActions } from "@react-navigation/native";

import { PATIENT_DETAILS_SCREEN, VIDEO_CONSULTATION } from "@/services/constants";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { shieldLastTap } from "@foundation/press/DoubleTapShield";

import type { Destination } from "./NavigationService";
import type { ParamsArgument, ParamsOf, RouteName, TabName } from "./routeParams";

/** A screen's props, or `{ navigation: useNavigation() }`. */
export interface ScreenContext {
  navigation: { dispatch(action: NavigationAction): void; canGoBack(): boolean };
}

/** A screen that can be asked whether it is open. */
export interface StackedScreen extends ScreenContext {
  navigation: ScreenContext["navigation"] & { getState(): { routes: readonly { key: string }[] } };
  route: { key: string };
}

/** Whether the screen has not been closed. It may be covered. */
export const isOpen = ({ navigation, route }: StackedScreen) =>
  navigation.getState().routes.some(({ key }) => key === route.key);

const opener =
  (action: (name: string, params: object) => NavigationAction) =>
  <Name extends RouteName>({ navigation }: ScreenContext, name: Name, ...[params]: ParamsArgument<Name>) =>
    navigation.dispatch(action(name, { ...params }));

/** Returns to the route if it is open, and adds it otherwise. */
export const NavigateTo = opener(CommonActions.navigate);
export const PushToStack = opener(StackActions.push);
export const ReplaceScreen = opener(StackActions.replace);

/** Closes what lies above the route if it is open, and otherwise opens it in the screen's place. */
export const ReturnTo = ({ navigation }: ScreenContext, { name, params }: Destination) =>
  navigation.dispatch(StackActions.popTo(name, params));

/** Makes the route the only one: nothing that was open can be returned to. */
export const ResetTo = opener((name, params) => CommonActions.reset({ index: 0, routes: [{ name, params }] }));

/** With nothing beneath, Home takes the screen's place. */
export function GoBack(screen: ScreenContext) {
  if (screen.navigation.canGoBack()) screen.navigation.dispatch(CommonActions.goBack());
  else replaceToHomeScreen(screen);
}

export function openHomeDrawer({ navigation }: ScreenContext) {
  shieldLastTap();
  navigation.dispatch(DrawerActions.openDrawer());
}

type HomeParams = ParamsOf<"HomeScreen">;

export function navigateToHomeScreen(
  screen: ScreenContext,
  {
    location = null,
    refreshScreen = false,
    insured = false,
  }: Pick<HomeParams, "location" | "refreshScreen"> & { insured?: boolean } = {},
) {
  NavigateTo(screen, "BottomTabs", {
    screen: "Home",
    params: { screen: insured ? "InsuredHomeScreen" : "HomeScreen", params: { location, refreshScreen } },
  });
}

export function replaceToHomeScreen(screen: ScreenContext, params?: HomeParams) {
  ReplaceScreen(screen, "BottomTabs", {
    screen: "Home",
    params: { location: null, refreshScreen: false, showReferralPopup: false, appointmentId: "", ...params },
  });
}

export const navigateToSpecificTab = (screen: ScreenContext, tab: TabName) =>
  NavigateTo(screen, "BottomTabs", { screen: tab });
export const replaceToSpecificTab = (screen: ScreenContext, tab: TabName) =>
  ReplaceScreen(screen, "BottomTabs", { screen: tab });
export const resetNavigationStack = (screen: ScreenContext) => ResetTo(screen, "BottomTabs");

/** The bookings tab under one of its filters, as the first route of a reset. */
export const bookingsTab = (initialFilter: string) => ({
  name: "BottomTabs",
  state: {
    routes: [{ name: "Appointments", state: { routes: [{ name: "AppointmentListings", params: { initialFilter } }] } }],
  },
});

export const resetToAppointmentsStack = (screen: ScreenContext) =>
  ResetTo(screen, "BottomTabs", { screen: "Appointments" });

export const navigateToMedicineOrders = (screen: ScreenContext) => NavigateTo(screen, "MedicineOrderListing");
export const navigateToUsersScreen = (screen: ScreenContext) => NavigateTo(screen, "Users");
export const navigateToFavDoctorsScreen = (screen: ScreenContext) => NavigateTo(screen, "FavDoctors");
export const navigateToWalletFromMenu = (screen: ScreenContext) => NavigateTo(screen, "WalletScreen");
/** @public */
export const navigateToReferralScreen = (screen: ScreenContext) => NavigateTo(screen, "Referral");

export const navigateToAddNewProfileScreen = (screen: ScreenContext, params: ParamsOf<"AddProfile">) =>
  NavigateTo(screen, "AddProfile", params);

/** @public */
export const navigateToDoctorListingScreen = (screen: ScreenContext, params: ParamsOf<"DoctorListing">) =>
  PushToStack(screen, "DoctorListing", { ...params, videoConsultationFilter: params.videoConsultationFilter ?? false });

export function replaceScreenToDoctorListing(
  screen: ScreenContext,
  { videoConsultationFilter = false, otherFilter = "", ...params }: ParamsOf<"DoctorListing">,
) {
  ReplaceScreen(screen, "DoctorListing", { ...params, videoConsultationFilter, otherFilter });
}

/** Opens the patient-details step of a booking, not an appointment's own screen. */
export function navigateToAppointmentDetail(screen: ScreenContext, params: ParamsOf<"BookingDetail">) {
  NavigateTo(screen, "BookingDetail", {
    doctorId: null,
    hospitalId: null,
    patientId: null,
    fromAppointmentBooking: null,
    isReschedule: null,
    source_from: null,
    ...params,
  });
}

export async function navigateToAppointmentSuccessScreen(
  screen: ScreenContext,
  params: Omit<ParamsOf<"BookingSuccessExperimental">, "passwordSet">,
) {
  const passwordSet = await getDataOrNull(AppStorageKeys.IS_PASSWORD_SET);
  NavigateTo(screen, "BookingSuccessExperimental", {
    previousRoute: null,
    isReschedule: null,
    source_from: null,
    ...params,
    passwordSet,
  });
}

export async function navigateToConnectHealthPlan({
  navigation,
  isUserLoggedIn,
  handleToken,
}: ScreenContext & { isUserLoggedIn: boolean; handleToken: () => Promise<void> }) {
  if (isUserLoggedIn) await handleToken();
  else NavigateTo({ navigation }, "Auth", { goSomeWhere: "InsuranceConnectScreen", shouldInsuranceChecked: true });
}

/** Hands the phone check over to the verification step, with what its continuation needs. */
export function navigateToPhoneVerificationScreen(screen: ScreenContext, handOver: ParamsOf<"AuthScreen">) {
  const { bookingObj, doctorId, hospitalId, appointmentHash, consultationHash, voiceOtpEnabled, ...always } = handOver;
  const byTarget = new Map<unknown, object>([
    [true, { bookingObj }],
    [PATIENT_DETAILS_SCREEN, { doctorId, hospitalId }],
    ["Feedback", { appointmentHash }],
    ["Appointment_Details", { appointmentId: appointmentHash }],
    [VIDEO_CONSULTATION, { appointmentId: appointmentHash, consultationHash }],
  ]);
  NavigateTo(screen, "AuthScreen", {
    ...always,
    ...(byTarget.get(always.goSomeWhere) ?? { bookingObj, voiceOtpEnabled }),
  });
}
