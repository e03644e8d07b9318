import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { deletePaymentInfo } from "@/api/paymentMethods";
import { IC_TRASH } from "@/assets/imageAssets";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { SavedPaymentMethodRecord } from "@/model/payment";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { Picture } from "@foundation/pictures/Picture";
import { removing } from "@foundation/press/DoubleTapShield";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../ClassicCard";

const LOGO_SIZES = new Map([
  ["Master Card", { width: 22, height: 15 }],
  ["Visa", { width: 25, height: 13 }],
  ["JazzCash", { width: 20, height: 20 }],
]);
const OTHER_LOGO = { width: 19, height: 19 };
const MOBILE_WALLETS = new Set(["JazzCash", "Easy Paisa"]);

/** Each row deletes its own method, so several deletions can be under way at once. */
export function SavedMethodRow({ method, onDeleted }: { method: SavedPaymentMethodRecord; onDeleted: () => void }) {
  const token = useToken();
  const deletion = useAction(() => deletePaymentInfo(method.id, token), {
    onSuccess: onDeleted,
    onError: toastFailureOr("Failed to delete payment method"),
  });

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={classic.row}>
      <View style={styles.frame}>
        <Picture source={method.image_url} style={LOGO_SIZES.get(method.name) ?? OTHER_LOGO} />
      </View>
      <View style={[classic.fill, MOBILE_WALLETS.has(method.name) && styles.spaced]}>
        <CustomFontTextView variant="strong">{method.gateway}</CustomFontTextView>
        <CustomFontTextView variant="note">{method.identifier}</CustomFontTextView>
      </View>
      <Touchable commits onPress={removing(deletion.run)} label={`Delete ${method.gateway}`}>
        <Picture source={IC_TRASH} size={20} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 40,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ClassicColors.slots_border,
  },
  spaced: { gap: 2 },
});
