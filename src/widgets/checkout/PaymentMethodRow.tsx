/*
 * Draws one payment method as a pressable row with its logo, name, optional discount, brand icons
 * and price, and a mark at the end. Whether the method is cash decides the row's role, its mark
 * and whether a selection shows at all. The row holds no state: a press goes to `onPress`, and the
 * parent answers through `selected` and `busy`.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Circle from "lucide-react-native/icons/circle";
import CircleCheck from "lucide-react-native/icons/circle-check";
import { StyleSheet, View } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { PaymentMethodRecord } from "@/model/payment";
import { PAYMENT_CASH } from "@/services/constants";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  method: PaymentMethodRecord;
  /**
   * Has an effect on the cash row alone.
   */
  selected: boolean;
  /**
   * Puts a spinner in place of the end mark; it does not disable the row here.
   */
  busy?: boolean;
  price?: string;
  disabled: boolean;
  onPress: () => void;
};

const { gray, primary, success } = Colors.content;

/** Cash is a choice to confirm, so it has a radio; every other method leads on at once. */
export function PaymentMethodRow({ method, selected, busy, price, disabled, onPress }: Props) {
  const isCash = method.key === PAYMENT_CASH;
  // For a card method with `selected` set this is still false, so the row gets neither highlight
  // nor tick.
  const chosen = isCash && selected;
  const Radio = chosen ? CircleCheck : Circle;
  // Gives a ticked circle for chosen cash, an empty circle for other cash and a chevron for the
  // rest. The name starts with a capital because JSX takes lower-case tags for built-in elements.
  const Mark = isCash ? Radio : ChevronRight;
  // Undefined while enabled, so that each `??` below falls through to the part's own colour.
  const greyed = disabled ? gray.disable : undefined;
  const pill = method.discount?.pill_text;

  // The ternaries ending in null matter: with `&&`, an empty pill text or a `length` of 0 would
  // land directly in a View, and React Native accepts text only inside a Text.
  return (
    <Touchable
      role={isCash ? "radio" : "button"}
      checked={isCash ? chosen : undefined}
      disabled={disabled}
      commits={!isCash}
      onPress={onPress}
      style={[outlined.box, outlined.row, styles.row, chosen && styles.chosen]}
    >
      <Picture source={method.icon} size={32} style={disabled && styles.faded} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText variant="body2Medium" color={greyed}>
            {method.name}
          </AppText>
          {pill ? (
            <AppText
              variant="captionMedium"
              color={greyed ?? success.emphasis}
              style={[styles.pill, !disabled && styles.offer]}
            >
              {pill}
            </AppText>
          ) : null}
        </View>
        {method.icons?.length ? (
          <View style={[styles.line, disabled && styles.faded]}>
            {method.icons.map((icon) => (
              <Picture key={icon} source={icon} style={styles.brand} />
            ))}
          </View>
        ) : null}
      </View>
      {price !== undefined && (
        <AppText variant="body2Medium" color={greyed}>
          {price}
        </AppText>
      )}
      {busy ? <Loader /> : <Mark size={20} color={greyed ?? (chosen ? primary.default : gray.secondary)} />}
    </Touchable>
  );
}

/**
 * `chosen` comes after the shared outline in the style array, so its border colour wins.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 12 },
  chosen: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.light },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  pill: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  offer: { backgroundColor: Colors.background.success.light },
  brand: { width: 24, height: 16 },
  // A tint would flatten a logo into a blob.
  faded: { opacity: 0.4, filter: "grayscale(1)" },
});
