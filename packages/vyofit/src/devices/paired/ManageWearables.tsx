/*
 * The screen that lists paired devices and lets the user switch to one, remove one or add another.
 * Its state and requests come from `useManageWearables`; this component only maps them to what is
 * shown. A card's menu hands its device to the hook, which opens the action sheet; from there the
 * user either switches, which brings up the loader, or goes on to the removal dialog.
 */
import { StyleSheet } from "react-native";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { Centered } from "../../shared-core/ui/Centered";
import { CtaButton } from "../../shared-core/ui/CtaButton";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption } from "../../shared-core/ui/FitText";
import { Fill } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";
import { isActive } from "../model";
import { CardToggleLoader } from "../progress/CardToggleLoader";
import { storeOf } from "./pairedDevices";
import { LOAD_FAILURE, useManageWearables } from "./useManageWearables";
import { WearableCard } from "./WearableCard";
import { RemoveConfirmationDialog, WearableActionSheet } from "./WearableSheets";

export function ManageWearables({ navigation }: FitScreenProps<"ManageWearables">) {
  // What stays in `manage` acts on the device whose menu was opened last, so `openActions` has to
  // come before switching or removing.
  const { devices, sheet, closeSheet, isSwitching, isRemoving, ...manage } = useManageWearables();

  // A failed load leaves `data` undefined and shows the retry message, while an empty list shows
  // the hint instead; the button for adding a device is there in both cases. Menus are disabled
  // during a switch or a removal, so that no other device can be chosen halfway through. The
  // sheets and the loader sit beside `FitScreen`, not inside its scrolling body.
  return (
    <Fill>
      <FitScreen>
        <FitHeader title="Manage paired devices" backLabel="Back" onBack={navigation.goBack} />
        {devices.loading ? (
          <Centered>
            <Spinner size="large" />
          </Centered>
        ) : (
          <ScrollBody gap={12}>
            {!devices.data && <FitLoadFailure error={devices.error} message={LOAD_FAILURE} onRetry={devices.reload} />}
            {devices.data?.length === 0 && (
              <Caption variant="body2Regular" align="center" style={styles.empty}>
                No paired devices yet. Tap below to add your first wearable.
              </Caption>
            )}
            {devices.data?.map((device) => (
              <WearableCard
                key={device.id}
                icon={storeOf(device) === "healthConnect" ? ImageAssets.ic_health_connect : ImageAssets.ic_smart_watch}
                label={device.device_name}
                isActive={isActive(device)}
                lastSyncedAt={device.last_synced_at}
                menuDisabled={isSwitching || isRemoving}
                onPressMenu={() => manage.openActions(device)}
              />
            ))}
            <CtaButton
              buttonText="Add a new device"
              onPress={() => navigation.navigate("BrandSelection", { title: "Select Brand" })}
            />
          </ScrollBody>
        )}
      </FitScreen>
      <WearableActionSheet
        isVisible={sheet === "actions"}
        removeOnly={manage.isChosenActive}
        onClose={closeSheet}
        onPressSwitch={manage.switchToChosen}
        onPressRemove={manage.askToRemove}
      />
      <RemoveConfirmationDialog
        isVisible={sheet === "confirmation"}
        busy={isRemoving}
        onCancel={closeSheet}
        onConfirm={manage.removeChosen}
      />
      <CardToggleLoader visible={isSwitching} message="Connecting Device" />
    </Fill>
  );
}

/**
 * Applies only to the hint for an empty list.
 */
const styles = StyleSheet.create({
  empty: { padding: 32 },
});
