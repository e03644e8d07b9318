import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { BottomBar } from "@/widgets/checkout/BottomBar";

/** A form's button, under the promise that its answers stay private. */
export function SubmitBar({ promise, children }: { promise: string; children: ReactNode }) {
  return (
    <BottomBar>
      <CustomFontTextView variant="muted" style={styles.promise}>
        {promise}
      </CustomFontTextView>
      {children}
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  promise: { marginTop: -4, marginBottom: 10, textAlign: "center" },
});
