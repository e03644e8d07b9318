/*
 * Shows a goal's targets in a bottom sheet, where one row at a time can be edited, with reset and
 * removal in the footer. Only passing state lives here: which row is open, what is typed and which
 * explanations are unfolded. Saving, resetting and removing belong to the parent, which sends
 * flags in and gets callbacks. A typed value goes from TargetEditor through Targets to onSaveRow,
 * together with its row.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { leadingNumber, withPoint } from "../../shared-core/format/numbers";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton, FitLink } from "../../shared-core/ui/FitButton";
import { FitInput } from "../../shared-core/ui/FitInput";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";
import type { GoalTargetRow } from "./goalFigures";

type Props = {
  isVisible: boolean;
  title: string;
  targetRows: GoalTargetRow[];
  /**
   * One flag for the whole sheet: the open editor shows a spinner in place of its Save link, so
   * the same edit cannot be sent twice meanwhile.
   */
  saving: boolean;
  resetting: boolean;
  /**
   * Makes the sheet not dismissible as well as marking the button as loading.
   */
  removing: boolean;
  onSaveRow: (row: GoalTargetRow, value: number) => void;
  onReset: () => void;
  onRemove: () => void;
  /**
   * Asks the parent to close; the sheet goes only when isVisible changes.
   */
  onClose: () => void;
  /**
   * Handed on to the bottom sheet. GoalDetail leaves the screen from here after a removal.
   */
  onClosed: () => void;
};

export function EditTargetsSheet({ isVisible, onClosed, title, onClose, ...props }: Props) {
  const { resetting, removing, onReset, onRemove } = props;

  return (
    <CustomBottomSheet
      scrollable
      tall
      isVisible={isVisible}
      title={title}
      maxHeight="85%"
      onClose={onClose}
      onClosed={onClosed}
      dismissible={!removing}
      containerStyle={styles.content}
      heading={
        <Row spread>
          <FitText role="heading" variant="body1SemiBold">
            {title}
          </FitText>
          <FitLink onPress={onClose}>Close</FitLink>
        </Row>
      }
      footer={
        <View style={styles.buttons}>
          <FitButton commits look="outline" loading={resetting} onPress={onReset}>
            Reset to recommended targets
          </FitButton>
          <FitButton commits look="danger" loading={removing} onPress={onRemove}>
            Remove this goal
          </FitButton>
        </View>
      }
    >
      <Targets {...props} />
    </CustomBottomSheet>
  );
}

/** Exists only while the sheet is up, so an unsaved edit goes with it. */
function Targets({ targetRows, saving, onSaveRow }: Pick<Props, "targetRows" | "saving" | "onSaveRow">) {
  // Holds the place of a single row, so opening another row unmounts the first editor and drops
  // its text.
  const [editedPlace, setEditedPlace] = useState<number>();

  // The place is the key, so a row keeps its open editor when new figures change its value. This
  // relies on the rows keeping their order.
  return targetRows.map((row, place) => (
    <Card key={place} style={styles.card}>
      <Row style={styles.target}>
        <Fill>
          <FitText variant="body3Medium" numberOfLines={1}>
            {row.label}
          </FitText>
        </Fill>
        {place === editedPlace ? (
          <TargetEditor row={row} saving={saving} onSave={(value) => onSaveRow(row, value)} />
        ) : (
          <>
            <FitText variant="body3Bold">{row.value}</FitText>
            <FitLink label={`Edit ${row.label}`} onPress={() => setEditedPlace(place)}>
              Edit
            </FitLink>
          </>
        )}
      </Row>
      {row.why !== undefined && <Explanation text={row.why} />}
    </Card>
  ));
}

type EditorProps = { row: GoalTargetRow; saving: boolean; onSave: (value: number) => void };

function TargetEditor({ row, saving, onSave }: EditorProps) {
  // Taken from the row once, when the editor mounts; figures that arrive later do not overwrite
  // what is being typed.
  const [text, setText] = useState(row.rawValue);

  function save() {
    // On a decimal row withPoint has to run before the strip, which removes commas and would turn
    // 7,5 into 75. On a whole-number row that removal is wanted: 10,000 becomes 10000. A minus
    // sign goes as well.
    const typed = (row.isDecimal ? withPoint(text) : text).replace(/[^\d.]/g, "");
    // Text such as abc strips to nothing and is not sent, and the editor stays open. Rows that are
    // not decimal send a rounded number.
    if (typed) onSave(row.isDecimal ? leadingNumber(typed) : Math.round(leadingNumber(typed)));
  }

  return (
    <>
      <FitInput
        autoFocus
        selectTextOnFocus
        label={row.label}
        inputMode={row.isDecimal ? "decimal" : "numeric"}
        submitBehavior="submit"
        value={text}
        onChangeText={setText}
        style={styles.input}
      />
      {saving ? <Spinner /> : <FitLink onPress={save}>Save</FitLink>}
    </>
  );
}

/**
 * Each row has its own open state, so several explanations can be unfolded at once.
 */
function Explanation({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for this
  // variable.
  const Chevron = isOpen ? ImageAssets.ic_upArrow : ImageAssets.ic_downArrow;

  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.why}>
        <Caption>Why this target?</Caption>
        <Chevron size={14} color={content.gray.secondary} />
      </Touchable>
      {isOpen && <FitText style={styles.reason}>{text}</FitText>}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 0 },
  buttons: { gap: 12 },
  card: { paddingTop: 8 },
  target: { minHeight: 36 },
  input: {
    width: 80,
    height: 36,
    paddingHorizontal: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: stroke.primary.emphasis,
  },
  why: { alignSelf: "flex-start", flexDirection: "row", alignItems: "center", gap: 4 },
  reason: { padding: 12, borderRadius: 8, backgroundColor: background.primary.light },
});
