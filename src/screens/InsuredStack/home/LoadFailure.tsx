/*
 * Shows a failure's message in a home card, with a picture and a button to try again. It keeps no
 * state: the caller words the message and takes the card away once a retry works. The alert role
 * marks the text for screen readers.
 */
import { StyleSheet } from "react-native";

import { SOMETHING_WRONG } from "@/assets/illustrations";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Picture } from "@foundation/pictures/Picture";

import { cardText } from "./cardText";
import { HomeCardButton } from "./HomeCardButton";
import { InsuredHomeCard } from "./InsuredHomeCard";

export function LoadFailure({ message, onRetry }: { message: string; onRetry: () => void }) {
  return (
    <InsuredHomeCard style={styles.card}>
      <Picture source={SOMETHING_WRONG} size={110} />
      <CustomFontTextView role="alert" variant="body" style={cardText.centred}>
        {message}
      </CustomFontTextView>
      <HomeCardButton title="Try Again" onPress={onRetry} />
    </InsuredHomeCard>
  );
}

const styles = StyleSheet.create({ card: { alignItems: "center", marginTop: 20, padding: 16 } });
