/*
 * Puts a centred line of muted text above whatever button the form passes as children, inside the
 * footer bar. Sending and disabling stay with that button.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { FooterBar } from "@/components/layout/FooterBar";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";

/** A form's button, under the promise that its answers stay private. */
export function SubmitBar({ promise, children }: { promise: string; children: ReactNode }) {
  return (
    <FooterBar>
      <CustomFontTextView variant="muted" style={styles.promise}>
        {promise}
      </CustomFontTextView>
      {children}
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  promise: { marginTop: -4, marginBottom: 10, textAlign: "center" },
});
