/*
 * A modal that asks the user to update the app, built from the home's card and buttons. The
 * payload holds both the switch that shows it and its texts, and the heading also serves as the
 * dialog's label. The two buttons only call back; what updating and closing mean is up to the
 * caller.
 */
import { StyleSheet } from "react-native";

import { UPDATA_APP_ICON } from "@/assets/imageAssets";
import { AppModal } from "@/components/dialogs/AppModal";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { overlays } from "@/components/tokens/overlays";
import { windowHeight } from "@/components/tokens/windowMetrics";
import type { ForceUpdateConfig } from "@/widgets/updates/useInAppUpdate";
import { Backdrop } from "@foundation/overlays/Backdrop";
import { Picture } from "@foundation/pictures/Picture";

import { cardText } from "./cardText";
import { HomeCardButton } from "./HomeCardButton";
import { InsuredHomeCard } from "./InsuredHomeCard";

/**
 * The payload is taken apart in the parameter list, so it must be an object even when no update is
 * due; its value is then false.
 */
type Props = { forceUpdatePayload: ForceUpdateConfig; onUpdate: () => void; onClose: () => void };

/** It cannot be dismissed: the only ways out are the update and leaving the app. */
export function UpdateAppModal({ forceUpdatePayload: { value, heading, text }, onUpdate, onClose }: Props) {
  return (
    <AppModal visible={value} label={heading}>
      <Backdrop color={overlays.darkScrim} />
      <InsuredHomeCard style={styles.card}>
        <Picture source={UPDATA_APP_ICON} style={styles.picture} />
        <CustomFontTextView role="heading" variant="strong" style={cardText.centred}>
          {heading}
        </CustomFontTextView>
        <CustomFontTextView variant="body" style={cardText.centred}>
          {text}
        </CustomFontTextView>
        <HomeCardButton title="Update Now" onPress={onUpdate} buttonStyle={styles.update} textStyle={cardText.onDark} />
        <HomeCardButton title="Close App" onPress={onClose} buttonStyle={styles.close} />
      </InsuredHomeCard>
    </AppModal>
  );
}

/**
 * The card starts a third of the way down, at 300 on a window 900 high. Setting marginTop to 0 on
 * the close button undoes the 16 of HomeCardButton, so only the card's gap of 8 parts it from the
 * update button.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 8, marginTop: windowHeight / 3, padding: 16, paddingBottom: 8 },
  picture: { width: 44, height: 78, marginVertical: 8 },
  update: { minHeight: 50, backgroundColor: colorScheme.AppBlue },
  close: { minHeight: 50, marginTop: 0, backgroundColor: colorScheme.AppWhite },
});
