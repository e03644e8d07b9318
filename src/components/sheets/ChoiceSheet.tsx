/*
 * Shows a heading and a list of options in a sheet, and reports the chosen value only after the
 * sheet has closed. A press stores the value and asks the owner to close; when the owner drops
 * `visible` and the sheet has gone, `onClosed` hands the stored value over.
 */
import type { LucideIcon } from "lucide-react-native";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { Sheet } from "./Sheet";

type Props<Value> = {
  visible: boolean;
  heading: string;
  options: readonly { value: Value; title: string; icon: LucideIcon; color?: string }[];
  onClose: () => void;
  /** Called once the sheet has left, so that what follows may open a layer of its own. */
  onChoose: (value: Value) => void;
};

/** A short menu in the look of the classic screens. */
export function ChoiceSheet<Value extends string>({ visible, heading, options, onClose, onChoose }: Props<Value>) {
  // Holds the choice while the sheet leaves; undefined means that nothing was picked.
  const [chosen, setChosen] = useState<Value>();

  // Does not call `onChoose` itself. If the owner keeps `visible` true, the choice waits here, and
  // a later press replaces it.
  function choose(value: Value) {
    setChosen(value);
    onClose();
  }

  // Also runs when the sheet was dismissed without a choice, and then reports nothing.
  function handOver() {
    // Clearing keeps an old choice from being reported again at the next dismissal. `chosen` on
    // the next line still has this render's value, since setting state does not change it in
    // place.
    setChosen(undefined);
    if (chosen) onChoose(chosen);
  }

  return (
    <Sheet visible={visible} label={heading} onClose={onClose} onClosed={handOver} contentStyle={styles.content}>
      <CustomFontTextView role="heading" variant="note" style={styles.heading}>
        {heading}
      </CustomFontTextView>
      {options.map(({ value, title, icon: Icon, color }) => (
        <Touchable key={value} exactTouchArea onPress={() => choose(value)} style={styles.option}>
          <Icon size={20} color={color ?? ClassicColors.link_color} />
          <CustomFontTextView variant="body" style={color ? { color } : undefined}>
            {title}
          </CustomFontTextView>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 16 },
  heading: { paddingVertical: 8 },
  option: { flexDirection: "row", alignItems: "center", gap: 16, height: 52 },
});
