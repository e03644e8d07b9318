/*
 * Registers the two wallet screens, neither of which takes params, and imports each one's module
 * only when its `screen` function is called.
 */
import { userRoute } from "@/navigation/userRoute";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    WalletScreen: undefined;
    Referral: undefined;
  }
}

export const walletRoutes = [
  userRoute("WalletScreen", { screen: () => import("./Wallet").then((file) => file.Wallet) }),
  userRoute("Referral", { screen: () => import("./Referral").then((file) => file.Referral) }),
];
