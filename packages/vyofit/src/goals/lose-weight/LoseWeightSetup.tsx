/*
 * Shows the screen on which a lose-weight plan is set up or edited, as the route's `mode` tells.
 * The form is mounted only when `useSavedPlan` has data, because that hook first fills the store
 * that the planner opens on. From then on `useLoseWeightSetup` supplies the form's state and the
 * actions behind the footer's buttons.
 */
import { StyleSheet } from "react-native";

import { LoseWeightSetupContent } from "../../profile-setup/planner/LoseWeightSetupContent";
import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { stroke } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, Footer, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Spinner } from "../../shared-core/ui/Spinner";
import { useLoseWeightSetup } from "./useLoseWeightSetup";
import { type SavedPlan, useSavedPlan } from "./useSavedPlan";

export function LoseWeightSetup({ navigation, route }: FitScreenProps<"LoseWeightSetup">) {
  const isEditing = route.params.mode === "edit";
  const { data: saved, error, loading, reload } = useSavedPlan(isEditing);

  function renderBody() {
    // Data is tested before loading and error, so a later load that fails or takes long does not
    // replace the form while `saved` is still there.
    if (saved) return <Planner isEditing={isEditing} saved={saved} />;
    if (loading) return <Spinner size="large" style={styles.fill} />;
    return <FitLoadFailure error={error} message="We couldn’t load your plan" onRetry={reload} />;
  }

  return (
    <FitScreen>
      <FitHeader title="Lose weight setup" onBack={navigation.goBack} />
      {renderBody()}
    </FitScreen>
  );
}

/**
 * Kept apart from the screen so that the planner's hooks first run when the plan is known. A new
 * plan can't be saved until it loses weight, whereas an edit can, since it may consist of a
 * changed weight alone.
 */
function Planner({ isEditing, saved }: { isEditing: boolean; saved: SavedPlan }) {
  const { form, saving, handleSave, removing, handleRemove } = useLoseWeightSetup(isEditing, saved);

  return (
    <>
      <ScrollBody gap={12}>
        <LoseWeightSetupContent plan={form} />
      </ScrollBody>
      <Footer style={styles.footer}>
        <FitButton
          commits
          look="outline"
          disabled={!isEditing && !form.losesWeight}
          loading={saving}
          onPress={handleSave}
        >
          {isEditing ? "Save Changes" : "Set up my plan"}
        </FitButton>
        {isEditing && (
          <FitButton commits look="danger" loading={removing} onPress={handleRemove}>
            Remove this goal
          </FitButton>
        )}
      </Footer>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { borderTopWidth: 1, borderColor: stroke.gray.light },
});
