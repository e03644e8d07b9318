/*
 * A dialog that says the cart is empty. The caller owns `visible`: closing the dialog and pressing
 * "Got It" both only call `onClose`, so it stays up until the caller changes the prop.
 */
import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import { StyleSheet } from "react-native";

import { Arriving } from "@/components/animations/Arriving";
import { Dialog } from "@/components/dialogs/Dialog";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { Disc } from "@/components/layout/Disc";
import { ClassicColors } from "@/components/tokens/ClassicColors";

/**
 * Serves as the dialog's spoken label and its heading, which keeps the two the same.
 */
const TITLE = "Your Cart is Empty";
/**
 * The damping ratio is 12 / (2 × √(0.8 × 100)), about 0.67. Being below 1, it lets a spring swing
 * slightly past its end before it settles.
 */
const ENTRANCE = { damping: 12, mass: 0.8, stiffness: 100 };

export function EmptyCartModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <Dialog visible={visible} label={TITLE} onClose={onClose} style={styles.frame}>
      <Arriving delay={50} duration={200} spring={ENTRANCE} fromScale={0.8} style={styles.card}>
        <EmptyNotice
          picture={
            <Disc size={72} color={ClassicColors.LIGHT_PURPLE_COLOR}>
              <ShoppingCart size={32} color={ClassicColors.link_color} />
            </Disc>
          }
          title={TITLE}
          message="Looks like you haven't added any medicines to your cart yet. Start adding some to proceed with your order."
          action={{ text: "Got It", onPress: onClose }}
        />
      </Arriving>
    </Dialog>
  );
}

/**
 * The frame is cleared so that only the card shows. A coloured frame would stand still around the
 * card while that grows from 0.8.
 */
const styles = StyleSheet.create({
  frame: { padding: 0, backgroundColor: "transparent" },
  card: { borderRadius: 12, backgroundColor: ClassicColors.white },
});
