/*
 * A grid of preset chips followed by a dashed one that opens a text entry. Presets report through
 * their own onPress, while typed text goes to the entry's onSet, whose verdict decides whether the
 * entry closes or shows an error. The grid itself remembers only whether the entry is open; which
 * chip is selected comes from the parent.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitInput } from "../../shared-core/ui/FitInput";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import type { EntryVerdict } from "./useProfileSetupLoseWeight";

export interface Chip {
  label: string;
  subLabel?: string;
  selected?: boolean;
  onPress: () => void;
}

interface Entry {
  placeholder: string;
  inputMode: "decimal" | "numeric";
  /**
   * An undefined verdict means that the value was taken and closes the entry. A message keeps it
   * open and is shown below the field.
   */
  onSet: (text: string) => EntryVerdict;
}

/** Longer labels are set smaller, so that four chips fit a row. */
function getChipFontSize(label: string, base: number) {
  // With a base of 14, "6 months" has 8 characters and is set at 12, and anything longer at 10.
  if (label.length <= 6) return base;
  return base - (label.length <= 8 ? 2 : 4);
}

/** Rows of four choices, or of three with enlarged texts. The last chip opens an entry for a value of the user's own. */
export function ChipGrid({ chips, height, entry }: { chips: Chip[]; height: number; entry: Entry }) {
  const [isTyping, setTyping] = useState(false);

  // A preset also closes an open entry, so the text typed there is dropped.
  const choose = (chip: Chip) => () => {
    setTyping(false);
    chip.onPress();
  };

  // The key joins both texts of a chip, so no two chips in a grid may share both. The entry is
  // mounted only while typing, and therefore opens empty each time.
  return (
    <>
      <View style={styles.grid}>
        {chips.map((chip) => (
          <GridChip key={`${chip.label} ${chip.subLabel}`} {...chip} height={height} onPress={choose(chip)} />
        ))}
        <GridChip
          dashed
          label={isTyping ? "Cancel" : "+ Custom"}
          height={height}
          onPress={() => setTyping(!isTyping)}
        />
      </View>
      {isTyping && <CustomEntry {...entry} onTaken={() => setTyping(false)} />}
    </>
  );
}

function GridChip({ label, subLabel, selected, dashed, height, onPress }: Chip & { dashed?: boolean; height: number }) {
  // Selection beats the dashed look in the text colour, just as its style comes last in the list
  // below.
  const ink = dashed ? content.primary.default : content.gray.default;
  const color = selected ? content.gray.white : ink;

  return (
    <View style={[styles.cell, isTextEnlarged() && styles.wideCell]}>
      <Touchable
        selected={selected}
        onPress={onPress}
        style={[styles.chip, { minHeight: height }, dashed && styles.dashed, selected && styles.selected]}
      >
        <FitText variant="body3Medium" color={color} align="center" style={{ fontSize: getChipFontSize(label, 14) }}>
          {label}
        </FitText>
        {subLabel ? (
          <Caption color={color} style={{ fontSize: getChipFontSize(subLabel, 12) }}>
            {subLabel}
          </Caption>
        ) : null}
      </Touchable>
    </View>
  );
}

function CustomEntry({ onSet, onTaken, ...field }: Entry & { onTaken: () => void }) {
  // Text and error are kept together, so that each keystroke clears the error that belonged to the
  // old text.
  const [{ text, error }, setEntry] = useState({ text: "", error: "" });

  // Serves both the keyboard's submit key and the Set button. The typed text stays in place after
  // an error, for the user to correct.
  function set() {
    const verdict = onSet(text);
    if (verdict === undefined) onTaken();
    else if (verdict) setEntry({ text, error: verdict });
  }

  return (
    <>
      <Row>
        <FitInput
          {...field}
          autoFocus
          value={text}
          onChangeText={(typed) => setEntry({ text: typed, error: "" })}
          onSubmitEditing={set}
          style={[styles.field, error !== "" && styles.wrong]}
        />
        <FitButton onPress={set}>Set</FitButton>
      </Row>
      {error !== "" && (
        <Caption role="alert" color={content.danger.emphasis}>
          {error}
        </Caption>
      )}
    </>
  );
}

/**
 * The grid's margin of -4 cancels the padding of the outer cells, so the chips line up with the
 * content around them and stand 8 apart. Three wide cells take 99.9% of a row, just short of
 * wrapping.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", margin: -4 },
  cell: { width: "25%", padding: 4 },
  wideCell: { width: "33.3%" },
  chip: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    borderWidth: 1,
    borderColor: stroke.gray.default,
  },
  dashed: { borderStyle: "dashed", borderColor: background.primary.tertiary },
  selected: { borderColor: stroke.primary.emphasis, backgroundColor: background.primary.default },
  field: {
    flex: 1,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: stroke.primary.default,
  },
  wrong: { borderColor: stroke.danger.default },
});
