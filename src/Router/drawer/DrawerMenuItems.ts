/*
 * Describes the drawer's rows as data, in the order they are shown. The drawer filters the list by
 * notForInsured and maps each id to an action; the row draws title, icon and badge.
 */
import type { LucideIcon } from "lucide-react-native";
import BookHeart from "lucide-react-native/icons/book-heart";
import LogOut from "lucide-react-native/icons/log-out";
import MessageSquareText from "lucide-react-native/icons/message-square-text";
import ShieldPlus from "lucide-react-native/icons/shield-plus";
import Stethoscope from "lucide-react-native/icons/stethoscope";
import UserRound from "lucide-react-native/icons/user-round";
import UsersRound from "lucide-react-native/icons/users-round";
import Wallet from "lucide-react-native/icons/wallet";

import type { UserRecord } from "@/model/user";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";

export interface DrawerMenuItem {
  id: "profile" | "family" | "wallet" | "doctors" | "healthzone" | "feedback" | "connect_health" | "logout";
  title: string;
  icon: LucideIcon;
  /**
   * Worked out from the current user at each render. Undefined means no badge.
   */
  badge?: (user: UserRecord) => string | undefined;
  notForInsured?: boolean;
  isLogout?: boolean;
}

/**
 * String() lets 0 and "0" both count as not insured. A record without is_insured yields
 * "undefined" and gets no badge, nor does an amount of 0.
 */
const walletBadge = ({ is_insured, wallet_amount }: UserRecord) =>
  String(is_insured) === "0" && wallet_amount ? pkrCommaSeparatedCurrency(wallet_amount) : undefined;

/**
 * Adding an id here also means extending the union above and the drawer's actions.
 */
export const DrawerMenuItems: readonly DrawerMenuItem[] = [
  { id: "profile", title: "My Profile", icon: UserRound },
  { id: "family", title: "Family Profiles", icon: UsersRound },
  { id: "wallet", title: "Wallet", icon: Wallet, badge: walletBadge, notForInsured: true },
  { id: "doctors", title: "Recent Doctors", icon: Stethoscope },
  { id: "healthzone", title: "Healthzone", icon: BookHeart },
  { id: "feedback", title: "Give your Feedback", icon: MessageSquareText },
  { id: "connect_health", title: "Connect Health Plan", icon: ShieldPlus, notForInsured: true },
  { id: "logout", title: "Log Out", icon: LogOut, isLogout: true },
];
