import type { NavigatorScreenParams } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";

/**
 * Every route with its params. Each feature merges its own into this from its routes.ts, the nested ones too, since the
 * router finds them by name.
 */
export interface RouteParams {
  BottomTabs: Nested<TabName> | undefined;
  BottomTabsOne: (Nested<TabName> & { appointmentId?: string }) | undefined;
  Home: RouteParams["HomeScreen"] | Nested<"HomeScreen" | "InsuredHomeScreen">;
}

export type RouteName = keyof RouteParams;
export type TabName = "Home" | "Appointments" | "MedicalRecords" | "DurAdez";

/** `RouteParams` as the navigators take it: they refuse an interface. */
export type RootStackParams = { [Name in RouteName]: RouteParams[Name] };

/** The params of a navigator, which name one of its routes and what to open it with. */
export type Nested<Name extends RouteName> = NavigatorScreenParams<{ [Child in Name]: RouteParams[Child] }>;

/** The params as a screen gets them: a route opened without any has an empty record. */
export type ParamsOf<Name extends RouteName> = RootStackParams[Name] & object;

/** The arguments that follow a route's name: its params, which may be left out if all are optional. */
export type ParamsArgument<Name extends RouteName> = undefined extends RootStackParams[Name]
  ? [params?: RootStackParams[Name]]
  : [params: RootStackParams[Name]];

export type AppNavigation = StackNavigationProp<RootStackParams>;

export interface ScreenProps<Name extends RouteName> {
  navigation: AppNavigation;
  route: { key: string; name: RouteName; params: ParamsOf<Name> };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackParams {}
  }
}
