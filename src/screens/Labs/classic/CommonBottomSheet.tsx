import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";

import { Sheet } from "@/components/sheets/Sheet";

type Props = Omit<ComponentProps<typeof Sheet>, "visible" | "title"> & { isOpen: boolean; title: string };

/** The classic booking screen's sheet, which scrolls once it has reached its full height. */
export function CommonBottomSheet({ isOpen, ...sheet }: Props) {
  return <Sheet {...sheet} visible={isOpen} scrollable style={styles.panel} />;
}

const styles = StyleSheet.create({ panel: { maxHeight: 600, borderTopLeftRadius: 16, borderTopRightRadius: 16 } });
