import { StyleSheet, View } from "react-native";

import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { readAmount } from "@/model/amount";
import { plainPrice } from "@/services/texts/price";

type Props = {
  walletAmount: number | string | undefined;
  walletToggle: boolean;
  disabled?: boolean;
  toggleSwitch: () => void;
};

export function WalletBalanceCard({ walletAmount, walletToggle, disabled, toggleSwitch }: Props) {
  const balance = readAmount(walletAmount);
  if (balance === 0) return null;

  return (
    <View style={styles.card}>
      <AppText style={styles.text}>
        Wallet Available Balance{" "}
        {balance !== undefined && (
          <AppText variant="body3Bold" color={Colors.content.primary.default}>
            {plainPrice(walletAmount)}
          </AppText>
        )}
      </AppText>
      <AnimatedSwitch
        label="Use wallet balance"
        value={walletToggle}
        disabled={disabled}
        onChange={() => toggleSwitch()}
        activeColor={Colors.background.primary.default}
        inactiveColor={Colors.stroke.gray.rest}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.background.primary.light,
  },
  text: { flex: 1 },
});
