/*
 * Renders a fixed notice under a header with a back button, without state or requests of its own.
 */
import { StyleSheet } from "react-native";

import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { content } from "../shared-core/tokens/FitColors";
import { FitHeader } from "../shared-core/ui/FitHeader";
import { FitScreen } from "../shared-core/ui/FitScreen";
import { FitText } from "../shared-core/ui/FitText";
import { Fill } from "../shared-core/ui/layout";

/** Stands in for the routes that links and controls lead to, but that the module does not offer yet. */
export function NotAvailableYet() {
  // Navigation comes from a hook and not from props, so the component needs no route params and
  // can serve several routes.
  const navigation = useFitNavigation();

  return (
    <FitScreen>
      <FitHeader title="Fit by Heliva" onBack={navigation.goBack} />
      <Fill gap={8} style={styles.body}>
        <FitText variant="body1SemiBold">Not available yet</FitText>
        <FitText color={content.gray.secondary} align="center">
          This part of Fit is still being built.
        </FitText>
      </Fill>
    </FitScreen>
  );
}

/**
 * Centres the notice on both axes, and keeps the longer sentence off the edges where it wraps.
 */
const styles = StyleSheet.create({
  body: { alignItems: "center", justifyContent: "center", padding: 24 },
});
