/*
 * Puts a share icon in the navigation bar that sends the doctor's link with a title and message,
 * and logs the share when it went through.
 */
import Share2 from "lucide-react-native/icons/share-2";
import { StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import type { ServerId } from "@/model/flags";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { shareProfile } from "../outsideLinks";
import { logShare } from "./events";

const MESSAGE = "Book an appointment with doctor using heliva and get upto 50% discount.";
const SHEET_DELAY_MS = 300;

export function ShareButton({ doctorId }: { doctorId: ServerId }) {
  const { token, name } = useUser();
  // The sender is named only when signed in and with a name; otherwise the title stays impersonal.
  const title =
    token && name
      ? `Hey there! ${name} has recommended you a doctor from heliva`
      : "Hey there, You have been recommended a doctor";

  const share = useAction(async () => {
    await new Promise((resolve) => setTimeout(resolve, SHEET_DELAY_MS));
    // A falsy result from shareProfile, such as a share that did not happen, is not logged.
    if (await shareProfile(doctorId, { title, message: MESSAGE })) logShare();
  });

  return <IconButton icon={Share2} label="Share" size={20} onPress={share.run} style={styles.button} />;
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 16 },
});
