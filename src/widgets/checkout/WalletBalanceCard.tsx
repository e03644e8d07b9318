/*
 * Shows a balance beside a switch that decides whether the order draws on it. The switch keeps no
 * state: its position comes from `walletToggle`, and a press only calls `toggleSwitch`, so the
 * parent has to flip the flag. `drawsOn` picks the wording alone, while the amount arrives
 * separately, so a caller has to pass the two as a matching pair.
 */
import { StyleSheet, View } from "react-native";

import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { readAmount } from "@/model/amount";
import type { BalanceField } from "@/services/account/freshBalance";
import { plainPrice } from "@/services/texts/price";

import { balanceTexts } from "./balanceTexts";

type Props = {
  drawsOn?: BalanceField;
  walletAmount: number | string | undefined;
  walletToggle: boolean;
  disabled?: boolean;
  toggleSwitch: () => void;
};

export function WalletBalanceCard({
  drawsOn = "wallet_amount",
  walletAmount,
  walletToggle,
  disabled,
  toggleSwitch,
}: Props) {
  const balance = readAmount(walletAmount);
  const texts = balanceTexts[drawsOn];
  // Only a balance known to be zero hides the card. One that reads as undefined keeps the title
  // and the switch and leaves out the figure.
  if (balance === 0) return null;

  return (
    <View style={styles.card}>
      <AppText style={styles.text}>
        {texts.title}{" "}
        {balance !== undefined && (
          <AppText variant="body3Bold" color={Colors.content.primary.default}>
            {plainPrice(walletAmount)}
          </AppText>
        )}
      </AppText>
      <AnimatedSwitch
        label={texts.use}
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
