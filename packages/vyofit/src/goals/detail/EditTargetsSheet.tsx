import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { leadingNumber } from "../../shared-core/format/numbers";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton, FitLink } from "../../shared-core/ui/FitButton";
import { FitInput } from "../../shared-core/ui/FitInput";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";
import type { GoalTargetRow } from "./goalContent";

type Action<Args extends unknown[] = []> = { run: (...args: Args) => void; busy: boolean };

type Props = {
  title: string;
  targetRows: GoalTargetRow[];
  save: Action<[targetId: number, value: number]>;
  reset: Action;
  remove: Action;
  onClose: () => void;
};

export function EditTargetsSheet({ isVisible, ...props }: Props & { isVisible: boolean }) {
  return (
    <CustomBottomSheet
      scrollable
      isVisible={isVisible}
      title={props.title}
      titleVisible={false}
      maxHeight="85%"
      onClose={props.onClose}
      containerStyle={styles.content}
    >
      <Targets {...props} />
    </CustomBottomSheet>
  );
}

function Targets({ title, targetRows, save, reset, remove, onClose }: Props) {
  const [editedRow, setEditedRow] = useState<number>();

  function saveRow({ targetId, isDecimal }: GoalTargetRow, text: string) {
    const cleaned = text.replace(isDecimal ? /[^\d.]/g : /\D/g, "");
    if (!cleaned) return;
    const value = leadingNumber(cleaned);
    if (targetId && value > 0) save.run(targetId, value);
    else onClose();
  }

  return (
    <>
      <Row spread>
        <FitText role="heading" variant="body1SemiBold">
          {title}
        </FitText>
        <FitLink onPress={onClose}>Close</FitLink>
      </Row>
      {targetRows.map((row, place) => (
        <Card key={row.label} style={styles.card}>
          <Row style={styles.target}>
            <Fill>
              <FitText variant="body3Medium" numberOfLines={1}>
                {row.label}
              </FitText>
            </Fill>
            {place === editedRow ? (
              <TargetEditor row={row} saving={save.busy} onSave={(text) => saveRow(row, text)} />
            ) : (
              <>
                <FitText variant="body3Bold">{row.value}</FitText>
                <FitLink label={`Edit ${row.label}`} onPress={() => setEditedRow(place)}>
                  Edit
                </FitLink>
              </>
            )}
          </Row>
          {row.why !== undefined && <Explanation text={row.why} />}
        </Card>
      ))}
      <FitButton commits look="outline" loading={reset.busy} onPress={reset.run}>
        Reset to recommended targets
      </FitButton>
      <FitButton commits look="danger" loading={remove.busy} onPress={remove.run}>
        Remove this goal
      </FitButton>
    </>
  );
}

function TargetEditor({
  row,
  saving,
  onSave,
}: {
  row: GoalTargetRow;
  saving: boolean;
  onSave: (text: string) => void;
}) {
  const [text, setText] = useState(row.rawValue);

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
      {saving ? <Spinner /> : <FitLink onPress={() => onSave(text)}>Save</FitLink>}
    </>
  );
}

function Explanation({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;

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
  content: { gap: 12 },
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
