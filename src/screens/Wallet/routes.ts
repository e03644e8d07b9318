import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    WalletScreen: undefined;
    Referral: undefined;
  }
}

export const walletRoutes = [
  route("WalletScreen", { screen: () => import("./Wallet").then((file) => file.Wallet) }),
  route("Referral", { screen: () => import("./Referral").then((file) => file.Referral) }),
];
