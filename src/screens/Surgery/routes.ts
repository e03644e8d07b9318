/*
 * Registers the surgery page, which is loaded on demand and can be opened with or without an
 * address.
 */
import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    SurgeryScreen: { uri?: string } | undefined;
  }
}

export const surgeryRoutes = [
  route("SurgeryScreen", {
    screen: () => import("./SurgeryScreen").then((file) => file.SurgeryScreen),
    header: { title: "Plan your surgeries" },
  }),
];
