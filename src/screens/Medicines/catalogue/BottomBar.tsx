/*
 * Draws a white bar with a single wide button showing the cart's count and total. It keeps no
 * state and does not look at the count: the button can be pressed at 0 too, and the caller decides
 * what happens then.
 */
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";

type Props = { cartCount: number; totalPrice: number; onPress: () => void };

export function BottomBar({ cartCount, totalPrice, onPress }: Props) {
  // Formatted once, because the spoken label and the text at the right must agree.
  const amount = pkrCommaSeparatedCurrency(totalPrice);

  // The count and the amount both take `flex: 1`, which gives them equal shares of the free width
  // and keeps "View Cart" centred between them. The ring sits in a view of its own because that
  // flex would otherwise stretch the circle.
  return (
    <View style={styles.bar}>
      <Button
        look="navy"
        size="large"
        label={`View Cart, ${cartCount}, ${amount}`}
        pressedScale={0.95}
        onPress={onPress}
        before={
          <View style={styles.end}>
            <View style={styles.ring}>
              <CustomFontTextView variant="label" style={styles.white}>
                {cartCount}
              </CustomFontTextView>
            </View>
          </View>
        }
        after={
          <CustomFontTextView variant="strong" style={[styles.end, styles.white, styles.amount]}>
            {amount}
          </CustomFontTextView>
        }
        style={styles.button}
      >
        View Cart
      </Button>
    </View>
  );
}

/**
 * The ring's radius of 13 is half its width of 26, which makes it a circle.
 */
const styles = StyleSheet.create({
  bar: { padding: 16, backgroundColor: ClassicColors.white, boxShadow: overlays.barShadow },
  button: { paddingHorizontal: 16, borderRadius: 8 },
  end: { flex: 1 },
  ring: {
    width: 26,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 13,
    borderColor: ClassicColors.white,
  },
  white: { color: ClassicColors.white },
  amount: { textAlign: "right" },
});
