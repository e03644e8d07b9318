/*
 * Shows the locations in a row that scrolls sideways, as cards or as plain buttons depending on
 * the plan flag. A card reports its own location; a button calls the same helpline action
 * whichever location it names.
 */
import { ScrollView, StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { windowWidth } from "@/components/tokens/windowMetrics";
import type { PracticeLocationRecord } from "@/model/doctor";
import type { ServerFlag } from "@/model/flags";
import { nameWithLocality } from "@/model/practiceLocation";

import { LocationRowCard } from "./LocationRowCard";
import type { CardActions } from "./useCardActions";

type Props = { plan: ServerFlag | undefined; locations: PracticeLocationRecord[]; actions: CardActions };

/** A doctor with a listing plan shows bookable locations; one without is reached through the helpline. */
export function CardLocations({ plan, locations, actions }: Props) {
  // The flag is compared as text, so undefined or another value draws nothing at all, as does an
  // empty list; the row's padding then takes no space either.
  if (locations.length === 0 || (plan !== "1" && plan !== "0")) return null;

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {locations.map((location, index) =>
        plan === "1" ? (
          <LocationRowCard key={index} location={location} onPress={() => actions.pressLocation(location)} />
        ) : (
          <Button key={index} onPress={actions.pressHelpline} style={styles.helpline} textStyle={styles.helplineText}>
            {nameWithLocality(location)}
          </Button>
        ),
      )}
    </ScrollView>
  );
}

/**
 * In a window 395 points wide a helpline button takes 250 (395 / 1.58), which leaves the start of
 * the next one in view.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: 16, paddingBottom: 7 },
  helpline: { width: windowWidth / 1.58, height: 30, marginTop: 7, backgroundColor: ClassicColors.gray_button_color },
  helplineText: { color: ClassicColors.title_color },
});
