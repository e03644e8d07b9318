/*
 * Connects usePaidWait to the screen for a paid call. While a speciality is being called, it shows
 * the connecting view with the status card; otherwise only the banner of online doctors is left.
 * The sheet sits outside that choice and takes its visibility from the hook.
 */
import { Screen } from "@/components/layout/Screen";
import { colorScheme } from "@/components/tokens/colorScheme";
import { ResetTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { avatarsOf } from "@/widgets/instantCall/avatars";
import { useBackKey } from "@foundation/screen/useBackKey";

import { ConnectingView } from "../waitingRoom/ConnectingView";
import { OnlineDoctorsBanner } from "../waitingRoom/OnlineDoctorsBanner";
import { useOnlineDoctors } from "../waitingRoom/useOnlineDoctors";
import { ConnectionCard } from "./ConnectionCard";
import { LeaveOrBookSheet } from "./LeaveOrBookSheet";
import { usePaidWait } from "./usePaidWait";

export function PaidWaitingRoom(screen: ScreenProps<"InstantConsultationSpeciality">) {
  const { calling, card, sheet } = usePaidWait(screen);
  // Calling and the listing exclude each other here: the flag passed is true only when nothing is
  // being called. The back key below uses the same condition, the opposite of the one in
  // usePaidWait.
  const doctors = useOnlineDoctors(!calling);
  const goHome = () => ResetTo(screen, "BottomTabs", { screen: "Home" });
  // Once no call is waited for, back leads Home, as the steps that led here are done with, too.
  useBackKey(goHome, !calling);

  return (
    <Screen backgroundColor={colorScheme.AppBackground} statusBarColor={colorScheme.AppBackground}>
      {calling ? (
        <ConnectingView speciality={calling} avatars={screen.route.params.avatars ?? avatarsOf(calling.doctors)}>
          <ConnectionCard {...card} onGoHome={goHome} />
        </ConnectingView>
      ) : (
        <OnlineDoctorsBanner doctors={doctors.data} />
      )}
      <LeaveOrBookSheet {...sheet} />
    </Screen>
  );
}
