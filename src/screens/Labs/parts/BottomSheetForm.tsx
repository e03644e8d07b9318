/*
 * Lays out a sheet with a scrolling form and a fixed footer button, whose loading state also
 * decides whether the sheet can be dismissed.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";

import { FooterBar } from "@/components/layout/FooterBar";
import { Sheet } from "@/components/sheets/Sheet";

import { CommitButton } from "./CommitButton";
import { labStyles } from "./labStyles";

interface BottomSheetFormAction {
  label: string;
  /**
   * Blocks the button alone; the sheet can still be dismissed.
   */
  disabled: boolean;
  /**
   * Blocks the button, swaps its label for a waiting text and keeps the sheet open.
   */
  loading: boolean;
  onPress: () => void;
}

type Props = {
  visible: boolean;
  label: string;
  primaryAction: BottomSheetFormAction;
  onClose: () => void;
  children: ReactNode;
};

/** A form in a sheet, over its one button. It stays open while that is at work. */
export function BottomSheetForm({ primaryAction: { label, loading, ...button }, children, ...sheet }: Props) {
  // With "handled", a tap on a control in the form works at once while the keyboard is up, instead
  // of only closing it.
  return (
    <Sheet {...sheet} handle dismissible={!loading}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={labStyles.page}>
        {children}
      </ScrollView>
      <FooterBar>
        <CommitButton {...button} busy={loading}>
          {label}
        </CommitButton>
      </FooterBar>
    </Sheet>
  );
}
