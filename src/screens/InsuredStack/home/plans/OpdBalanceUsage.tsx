import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { homeStyle } from "@/components/tokens/homeStyle";

import { InsuredHomeCard } from "../InsuredHomeCard";

export function OpdBalanceUsage({ uses }: { uses: string[] }) {
  if (uses.length === 0) return null;

  return (
    <InsuredHomeCard style={[homeStyle.bottomPointContainer, styles.card]}>
      <CustomFontTextView role="heading" variant="label">
        OPD Balance can be used for:
      </CustomFontTextView>
      {uses.map((use) => (
        <CustomFontTextView key={use} style={homeStyle.pointsTextStyle}>{`•    ${use}`}</CustomFontTextView>
      ))}
    </InsuredHomeCard>
  );
}

const styles = StyleSheet.create({ card: { padding: 16 } });
