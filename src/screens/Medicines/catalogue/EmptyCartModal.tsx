import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import { StyleSheet } from "react-native";

import { Dialog } from "@/components/dialogs/Dialog";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { Disc } from "@/components/layout/Disc";
import { ClassicColors } from "@/components/tokens/ClassicColors";

const TITLE = "Your Cart is Empty";

export function EmptyCartModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <Dialog visible={visible} label={TITLE} onClose={onClose} style={styles.card}>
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
    </Dialog>
  );
}

const styles = StyleSheet.create({ card: { padding: 0 } });
