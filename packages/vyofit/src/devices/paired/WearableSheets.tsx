/*
 * The two sheets for handling a paired device: a list of actions, and the confirmation that comes
 * before a removal. Neither makes a request or closes itself; they report presses through
 * callbacks, and the parent sets which one is visible. Removal takes two steps because it also
 * deletes the synced health data.
 */
import type { LucideIcon } from "lucide-react-native";
import WearableTrashIcon from "lucide-react-native/icons/trash";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton } from "../../shared-core/ui/FitButton";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc, Row, cardStyle } from "../../shared-core/ui/layout";

const DANGER = content.danger.emphasis;

type ActionsProps = {
  isVisible: boolean;
  /** For the device that is in use already. */
  removeOnly?: boolean;
  onClose: () => void;
  onPressSwitch: () => void;
  onPressRemove: () => void;
};

/**
 * The rest, `isVisible` and `onClose`, goes to the bottom sheet unchanged. With `removeOnly` the
 * switch is left out, as the device is in use already, and removal is the only action.
 */
export function WearableActionSheet({ removeOnly = false, onPressSwitch, onPressRemove, ...sheet }: ActionsProps) {
  return (
    <CustomBottomSheet {...sheet} title="Device options" titleVisible={false} containerStyle={styles.actions}>
      {!removeOnly && (
        <Action
          icon={ImageAssets.ic_use_device}
          color={content.primary.default}
          text="Use this Device for Health Data"
          onPress={onPressSwitch}
        />
      )}
      <Action
        icon={WearableTrashIcon}
        color={DANGER}
        pressedFill={background.danger.light}
        text="Remove Device"
        onPress={onPressRemove}
      />
    </CustomBottomSheet>
  );
}

/**
 * `pressedFill` is the background while a finger is down. Without it the row turns white, as the
 * switch action does; removal passes a light danger colour.
 */
type ActionProps = { icon: LucideIcon; color: string; pressedFill?: string; text: string; onPress: () => void };

function Action({ icon: Icon, color, pressedFill = background.gray.white, text, onPress }: ActionProps) {
  // Each row tracks its own press, so only the touched one changes colour. The fill comes after
  // `cardStyle` in the style list and therefore overrides its background.
  const [isPressed, setPressed] = useState(false);

  return (
    <Touchable
      onPress={() => onPress()}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[cardStyle, isPressed && { backgroundColor: pressedFill }]}
    >
      <Row gap={12}>
        <Icon size={20} color={color} />
        <FitText variant="body2Medium" color={color} style={styles.share}>
          {text}
        </FitText>
      </Row>
    </Touchable>
  );
}

/**
 * `busy` means that the removal is under way; the parent keeps the dialog visible until it ends.
 */
type ConfirmationProps = { isVisible: boolean; busy?: boolean; onCancel: () => void; onConfirm: () => void };

/**
 * While busy, the sheet cannot be dismissed, Cancel is disabled and Remove shows that it is
 * loading. The user thus cannot back out of a removal that has already been sent.
 */
export function RemoveConfirmationDialog({ isVisible, busy = false, onCancel, onConfirm }: ConfirmationProps) {
  // Given to the sheet, which does not draw it, and shown by the heading under the icon.
  const title = "Remove this device?";

  return (
    <CustomBottomSheet
      isVisible={isVisible}
      dismissible={!busy}
      onClose={onCancel}
      title={title}
      titleVisible={false}
      containerStyle={styles.confirmation}
    >
      <Disc size={72} color={background.danger.light}>
        <Disc size={52} color={background.danger.default}>
          <WearableTrashIcon size={24} color={DANGER} />
        </Disc>
      </Disc>
      <FitText role="heading" variant="h2SemiBold" color={content.gray.emphasis}>
        {title}
      </FitText>
      <Caption variant="body3Regular" align="center">
        All health data synced from it will be deleted. This can't be undone.
      </Caption>
      <Row gap={12} style={styles.buttons}>
        <FitButton look="plain" disabled={busy} onPress={onCancel} style={styles.share}>
          Cancel
        </FitButton>
        <FitButton commits look="danger" loading={busy} onPress={onConfirm} style={styles.share}>
          Remove
        </FitButton>
      </Row>
    </CustomBottomSheet>
  );
}

/**
 * `share` gives Cancel and Remove equal widths. That needs `stretch` on their row, because the
 * dialog centres its children and the row would otherwise shrink to its content.
 */
const styles = StyleSheet.create({
  actions: { gap: 12 },
  confirmation: { alignItems: "center", gap: 12 },
  buttons: { alignSelf: "stretch", marginTop: 8 },
  share: { flex: 1 },
});
