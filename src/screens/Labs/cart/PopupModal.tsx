import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

import { labStyles } from "../parts/labStyles";

type Props = { visible: boolean; onClose: () => void; onAddBundle: () => void };

export function PopupModal({ visible, onClose, onAddBundle }: Props) {
  return (
    <Dialog visible={visible} label="Empty your cart?" onClose={onClose} closeOnBackdrop={false} style={outlined.card}>
      <View style={styles.top}>
        <AppText role="heading" variant="body2Bold" style={labStyles.fill}>
          Adding this lab test/bundle will empty your cart. Do you want to proceed?
        </AppText>
        <IconButton icon={X} label="Close" onPress={onClose} />
      </View>
      <AppText color={Colors.content.gray.secondary}>
        You already have test/bundle from another lab in your cart.
      </AppText>
      <View style={outlined.row}>
        <Button look="secondary" size="medium" onPress={onClose} style={labStyles.fill}>
          Don’t add
        </Button>
        <Button commits look="primary" size="medium" onPress={onAddBundle} style={labStyles.fill}>
          Add Item
        </Button>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ top: { flexDirection: "row", alignItems: "flex-start", gap: 16 } });
