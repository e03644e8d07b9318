/*
 * Title bar of the lab list, with a back button and a pill that names the city and opens the
 * choice of another. It keeps no state; the caller decides when the pill is disabled.
 */
import MapPin from "lucide-react-native/icons/map-pin";

import { HeaderPill } from "@/components/buttons/HeaderPill";
import { TitleBar } from "@/components/layout/TitleBar";
import { Colors } from "@/components/tokens/Colors";

type Props = { locationLabel?: string; disabledLocation: boolean; onBack: () => void; onPressLocation: () => void };

/**
 * Exported so that the screen can give the status bar the same colour as the header.
 */
export const LABS_HEADER_COLOR = Colors.background.primary.secondary;

/**
 * The default stands in for an undefined city only; an empty string would be shown as it is.
 */
export function LabsHeader({ locationLabel = "Select City", disabledLocation, onBack, onPressLocation }: Props) {
  return (
    <TitleBar
      look="onDark"
      title="Labs"
      backLabel="Go back"
      onBack={onBack}
      actions={
        <HeaderPill
          icon={MapPin}
          label={`Change location, ${locationLabel}`}
          text={locationLabel}
          backgroundColor={Colors.background.primary.default}
          disabled={disabledLocation}
          onPress={onPressLocation}
        />
      }
      style={{ backgroundColor: LABS_HEADER_COLOR }}
    />
  );
}
