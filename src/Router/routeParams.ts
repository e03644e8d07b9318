/*
 * Joins the params of every screen group and of the tabs into one map from route name to params,
 * and derives the types that navigation code uses from it. Because names, params and arguments all
 * come from RootStackParams, a route added to one of the joined maps is known everywhere at once.
 * It holds types only and leaves nothing behind at run time.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";

import type { AccountRoutes } from "@/screens/Account/routes";
import type { AppointmentsRoutes, AppointmentsTabRoutes } from "@/screens/Appointments/routes";
import type { AuthRoutes } from "@/screens/Auth/routes";
import type { CheckoutRoutes } from "@/screens/Checkout/routes";
import type { DoctorListingRoutes } from "@/screens/DoctorListing/routes";
import type { DoctorProfileRoutes } from "@/screens/DoctorProfile/routes";
import type { FamilyProfilesRoutes } from "@/screens/FamilyProfiles/routes";
import type { FavoriteDoctorsRoutes } from "@/screens/FavoriteDoctors/routes";
import type { HomeRoutes, HomeScreenParams } from "@/screens/HomeScreen/routes";
import type { HospitalProfileRoutes } from "@/screens/HospitalProfile/routes";
import type { InsuredRoutes } from "@/screens/InsuredStack/routes";
import type { OnboardingRoutes } from "@/screens/Onboarding/routes";
import type { SearchRoutes } from "@/screens/Search/routes";
import type { SlotsRoutes } from "@/screens/Slots/routes";
import type { SplashRoutes } from "@/screens/Splash/routes";

import type { LaterRoutes, LaterTabs } from "./laterRoutes";

/**
 * The undefined in a tab's union is what allows the tab to be opened without params. Home takes
 * either its own params or an instruction to show a nested screen.
 */
export type Tabs = LaterTabs & {
  Home: HomeScreenParams | NavigatorScreenParams<HomeRoutes & InsuredRoutes> | undefined;
  Appointments: NavigatorScreenParams<AppointmentsTabRoutes> | undefined;
};

type TabsRoutes = {
  BottomTabs: NavigatorScreenParams<Tabs> | undefined;
  /**
   * The appointmentId sits beside the nested instruction because the root stack reads it to tell
   * one copy of these tabs from another.
   */
  BottomTabsOne: (NavigatorScreenParams<Tabs> & Pick<HomeScreenParams, "appointmentId">) | undefined;
};

/** Every route with its params. Nested routes are here too, since the router finds them by name. */
export type RootStackParams = TabsRoutes &
  Tabs &
  AccountRoutes &
  AppointmentsRoutes &
  AuthRoutes &
  CheckoutRoutes &
  DoctorListingRoutes &
  DoctorProfileRoutes &
  FamilyProfilesRoutes &
  FavoriteDoctorsRoutes &
  HomeRoutes &
  HospitalProfileRoutes &
  InsuredRoutes &
  OnboardingRoutes &
  SearchRoutes &
  SlotsRoutes &
  SplashRoutes &
  LaterRoutes;

/**
 * If two joined maps declare the same name, its params are intersected and a caller has to satisfy
 * both.
 */
export type RouteName = keyof RootStackParams;
export type TabName = keyof Tabs;

/** The params as a screen gets them: a route opened without any has an empty record. */
export type ParamsOf<Name extends RouteName> = RootStackParams[Name] & object;

/** The arguments that follow a route's name: its params, which may be left out if all are optional. */
export type ParamsArgument<Name extends RouteName> = undefined extends RootStackParams[Name]
  ? [params?: RootStackParams[Name]]
  : [params: RootStackParams[Name]];

/**
 * Typed with the full map, so a screen can name any route, not just those of its own stack.
 */
export type AppNavigation = StackNavigationProp<RootStackParams>;

export interface ScreenProps<Name extends RouteName> {
  navigation: AppNavigation;
  /**
   * Only params are narrowed to Name; the route's name may be any known one.
   */
  route: { key: string; name: RouteName; params: ParamsOf<Name> };
}

/**
 * Merges the map into React Navigation's global type, so that hooks such as useNavigation check
 * names and params without a type argument.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackParams {}
  }
}
