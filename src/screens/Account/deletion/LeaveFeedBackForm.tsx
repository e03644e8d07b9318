import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CustomAlert } from "@/components/dialogs/CustomAlert";
import { Screen } from "@/components/layout/Screen";
import { StickyHeaderFooterScrollView } from "@/components/layout/StickyHeaderFooterScrollView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

import { FeedbackFormSkeleton } from "./FeedbackFormSkeleton";
import { ReasonPicker } from "./ReasonPicker";
import { useDeletionRequest } from "./useDeletionRequest";

const requestComplete = {
  heading: "Delete your account ?",
  description: "Our support team will call you within {daysCount} working days to confirm & process your request. ",
  buttons: ["Delete account", "No, take me back"],
};

const { link_color, border_color } = ClassicColors;

export function LeaveFeedBackForm() {
  const { reasons, loading, dayCount, request, confirming, setConfirming } = useDeletionRequest();
  const [reason, setReason] = useState("");

  return (
    <Screen edges={["bottom"]} backgroundColor={ClassicColors.background_color}>
      <StickyHeaderFooterScrollView
        makeScrollable
        keyboardShouldPersistTaps="handled"
        renderStickyFooter={() => <ContinueBar enabled={reason !== ""} onPress={() => setConfirming(true)} />}
      >
        {loading ? (
          <FeedbackFormSkeleton numbersOf={1} />
        ) : (
          <ReasonPicker reasons={reasons} reason={reason} onChange={setReason} />
        )}
      </StickyHeaderFooterScrollView>
      <CustomAlert
        visible={confirming}
        data={requestComplete}
        dynamicText={dayCount}
        delteButtonBGColor={request.busy ? border_color : link_color}
        deleteButtonPress={() => request.run(reason)}
        // The server may have taken the request already, so it is too late to turn back.
        cancelButtonPress={() => !request.busy && setConfirming(false)}
      />
    </Screen>
  );
}

function ContinueBar({ enabled, onPress }: { enabled: boolean; onPress: () => void }) {
  return (
    <View style={styles.bar}>
      <Button
        disabled={!enabled}
        onPress={onPress}
        style={[styles.button, { backgroundColor: enabled ? link_color : border_color }]}
        textStyle={[styles.label, !enabled && styles.idleLabel]}
      >
        Continue
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, backgroundColor: ClassicColors.white },
  button: { minHeight: 50, borderRadius: 8 },
  label: { ...commonStyles.semiBoldStyle, fontSize: 16 },
  idleLabel: { color: ClassicColors.neutral_Gray },
});
