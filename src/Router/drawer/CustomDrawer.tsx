/*
 * Lays out the drawer's header, rows and version footer, with the sign-out dialog beside them. The
 * city and the rows report to choose, which closes the drawer and runs the action stored under
 * that id. Connecting a plan goes on asynchronously in handleToken, while logging out merely opens
 * the dialog.
 */
import { type DrawerContentComponentProps, useDrawerStatus } from "@react-navigation/drawer";
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isInsured } from "@/model/user";
import {
  NavigateTo,
  navigateToConnectHealthPlan,
  navigateToFavDoctorsScreen,
  navigateToUsersScreen,
  navigateToWalletFromMenu,
} from "@/navigation/NavigationHelpers";
import { connectHealthPlan } from "@/services/account/connectHealthPlan";
import { useUser } from "@/state/hooks";
import { useBackKey } from "@foundation/screen/useBackKey";
import { slidAwayStyle } from "@platform/coveredStyle";
import { useDrawerSwipe } from "@platform/drawerSwipe";

import { DrawerHeader } from "./DrawerHeader";
import { type DrawerMenuItem, DrawerMenuItems } from "./DrawerMenuItems";
import { DrawerMenuRow } from "./DrawerMenuRow";
import { LogoutDialog } from "./LogoutDialog";
import { VersionFooter } from "./VersionFooter";

export function CustomDrawer({ navigation }: DrawerContentComponentProps) {
  const screen = { navigation };
  const user = useUser();
  const homeFocused = useIsFocused();
  const open = useDrawerStatus() === "open";
  const [confirmingLogout, setConfirmingLogout] = useState(false);

  useBackKey(() => navigation.closeDrawer(), open);
  // Swiping is limited to a signed-in user with home in focus, so a screen lying over home does
  // not pull the drawer open.
  useDrawerSwipe({
    enabled: homeFocused && Boolean(user.token),
    open,
    onToggle: () => navigation.toggleDrawer(),
  });

  // Without a token it stops at a toast. Otherwise "choose" opens the employer selection and
  // "refresh-failed" shows an error; another outcome needs nothing more from here.
  async function handleToken() {
    if (!user.token) return HVBaseComponent.renderErrorToast("Please login again");
    const result = await connectHealthPlan(user.token);
    // The user has gone on to something else meanwhile.
    if (!navigation.isFocused()) return;
    if (result.outcome === "choose") NavigateTo(screen, "CompleteUserProfile", result.params);
    if (result.outcome === "refresh-failed") HVBaseComponent.renderErrorToast("Something went wrong");
  }

  // The Record type demands an entry for each menu id, so a new row without an action does not
  // compile. "city" is added because the header, not a row, triggers it.
  const actions: Record<DrawerMenuItem["id"] | "city", () => unknown> = {
    city: () => NavigateTo(screen, "SetLocation"),
    profile: () => NavigateTo(screen, "UpdateProfile"),
    family: () => navigateToUsersScreen(screen),
    wallet: () => navigateToWalletFromMenu(screen),
    doctors: () => navigateToFavDoctorsScreen(screen),
    healthzone: () => NavigateTo(screen, "HealthZone"),
    feedback: () => NavigateTo(screen, "AppFeedbackStack"),
    connect_health: () => navigateToConnectHealthPlan({ navigation, isUserLoggedIn: true, handleToken }),
    logout: () => setConfirmingLogout(true),
  };

  // Closing comes first, so the drawer is already on its way out when the action navigates or
  // opens the dialog.
  function choose(id: keyof typeof actions) {
    navigation.closeDrawer();
    actions[id]();
  }

  // An item is dropped only if it is marked notForInsured and the user is insured; unmarked items
  // stay for everybody.
  const items = DrawerMenuItems.filter((item) => !(item.notForInsured && isInsured(user)));

  // The dialog sits outside the SafeAreaView, which is hidden and slid away once the drawer
  // closes. Inside it, the dialog would vanish with the menu that opened it.
  return (
    <>
      <SafeAreaView edges={["top"]} aria-hidden={!open} style={[styles.fill, !open && slidAwayStyle]}>
        <ScrollView contentContainerStyle={styles.menu}>
          <DrawerHeader user={user} onChangeCity={() => choose("city")} />
          {items.map((item, index) => (
            <DrawerMenuRow key={item.id} item={item} index={index} isOpen={homeFocused} user={user} onPress={choose} />
          ))}
        </ScrollView>
        <VersionFooter />
      </SafeAreaView>
      <LogoutDialog visible={confirmingLogout} onClose={() => setConfirmingLogout(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  menu: { gap: 8, paddingHorizontal: 16 },
});
