import { useNavigation } from "@react-navigation/native";

import { DeadEnd } from "@/components/feedback/DeadEnd";
import { GoBack } from "@/navigation/NavigationHelpers";

/** For a screen that was opened without the booking it is about. */
export function NoBooking() {
  const navigation = useNavigation();
  return (
    <DeadEnd
      title="No booking to show"
      message="Choose a doctor and a time to book an appointment."
      onBack={() => GoBack({ navigation })}
    />
  );
}
