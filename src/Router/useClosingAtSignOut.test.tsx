/*
 * Signs one user out and another in while a profile form lies covered in the root stack. Both the
 * stack and the field's value are checked, since a form kept open would still show the first
 * user's name.
 */
import { act, screen } from "@testing-library/react-native";

import { navigationRef, openDestination } from "@/navigation/NavigationService";
import { signOutUser } from "@/services/account/signOutUser";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sessionOf } from "@test/sandbox";

const open = (name: string) => act(async () => openDestination({ name }));
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test("a form that one user has left open under the tabs does not reach the next", async () => {
  await startApp({ as: "regular" });
  await open("UpdateProfile");
  expect((await screen.findByLabelText("Full Name")).props.value).toBe("Ayesha Khan");
  // The link lays a second tabs entry over the form. This matters because signing out closes
  // covered entries, not the one on top.
  await phone.receive({ link: WEB_ADDRESS });
  expect(stack()).toEqual(["BottomTabs", "UpdateProfile", "BottomTabsOne"]);

  await act(() => signOutUser());
  // Both tabs entries survive, and only the form between them is gone.
  expect(stack()).toEqual(["BottomTabs", "BottomTabsOne"]);
  await act(async () => store.dispatch(setUser(sessionOf("password"))));
  await open("UpdateProfile");
  expect((await screen.findByLabelText("Full Name")).props.value).toBe(store.getState().user.user.user_nicename ?? "");
});
