import type { Route as RouteEntry } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ReactNode } from "react";

import { lazyScreen } from "@foundation/screen/lazyScreen";

import type { AppNavigation, ParamsOf, RouteName, ScreenProps } from "./routeParams";

type Header = Pick<StackNavigationOptions, Extract<keyof StackNavigationOptions, "title" | `header${string}`>>;

type ScreenOf<Name extends RouteName> = (props: ScreenProps<Name>) => ReactNode;

interface Look<Name extends RouteName> {
  /**
   * Loaded on first use: `() => import("./Wallet").then((file) => file.Wallet)`.
   * The few screens that a start shows come with the app instead: `{ bundled: Home }`.
   */
  screen: (() => Promise<ScreenOf<Name>>) | { bundled: ScreenOf<Name> };
  /** The stack's header bar. A route without one draws its own. */
  header?: Header;
}

export interface RouteDefinition<Name extends RouteName> extends Look<Name> {
  options?: StackNavigationOptions;
  /** The screen asks before it is left, so back is ignored until its code has loaded. */
  guardsBack?: boolean;
  /** Entries with the same identity are one screen: navigating returns to it instead of adding another. */
  identity?: (params: ParamsOf<Name>) => string | undefined;
  /** What users with a health plan get instead. */
  insured?: Look<Name>;
}

/** A route as the navigators take it. Method syntax lets routes with different params share one list. */
export interface ScreenRoute {
  name: RouteName;
  options: StackNavigationOptions;
  Screen(props: { navigation: AppNavigation; route: RouteEntry<string> }): ReactNode;
  identity?(params: object | undefined): string | undefined;
  insured?: ScreenRoute;
}

export interface StackRoute {
  name: RouteName;
  routes: readonly ScreenRoute[];
}

export type Route = ScreenRoute | StackRoute;

export function route<Name extends RouteName>(name: Name, definition: RouteDefinition<Name>): ScreenRoute {
  const { screen, header, options, identity, guardsBack, insured } = definition;
  return {
    name,
    options: { headerShown: header !== undefined, ...header, ...options },
    Screen: "bundled" in screen ? screen.bundled : lazyScreen(screen, { guardsBack }),
    identity,
    insured: insured && route(name, { header, options, identity, ...insured }),
  };
}

/** A stack inside one route. It opens on its first screen, and each screen starts with the route's params. */
export const nestedStack = (name: RouteName, routes: readonly ScreenRoute[]): StackRoute => ({ name, routes });

type IdentityPart = string | number | null | undefined;

/** Joins ids as text, so that 12 from a screen and "12" from a link are the same. No ids give no identity. */
export function identityOf(parts: readonly IdentityPart[], separator = "-") {
  const texts = parts.map((part) => String(part ?? ""));
  return texts.some(Boolean) ? texts.join(separator) : undefined;
}
