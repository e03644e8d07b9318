/*
 * Offers the free doctors of the selected city in a sheet and leads from one of them to the
 * profile. The load runs with the component and not with its visibility. Its result sets the
 * sheet's height and fills the listing, with a loader or a retry beneath.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";

import { failureText } from "@/api/core/failures";
import { fetchFreeDoctors } from "@/api/doctors";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Sheet } from "@/components/sheets/Sheet";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { windowHeight } from "@/components/tokens/windowMetrics";
import type { FreeDoctorRecord } from "@/model/doctorSearch";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useSelectedLocation, useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import { FreeDoctorListing } from "./FreeDoctorListing";

/**
 * Two doctors need 120 + 380 = 500. In a window 800 high three would need 690 and are held to 600,
 * and the rest scrolls. The minimum of 300 is applied last, so it wins in a very low window.
 */
const heightFor = (doctors: number) => Math.max(300, Math.min(120 + 190 * doctors, windowHeight - 200));

/** Loaded ahead of the sheet's opening. */
function useFreeDoctors() {
  const token = useToken();
  const city = useSelectedLocation().name;
  // A change of city loads again, and nothing is fetched without a token. A reply without a list
  // becomes an empty one, so the listing says that there are no doctors.
  return useLoad(async () => (await fetchFreeDoctors(token, 1, city)).free_doctors ?? [], [city], {
    enabled: Boolean(token),
    onError: (failure) => log.debug("Error", failureText(failure)),
  });
}

/** The doctors of the selected city whom the plan covers in full. */
export function FreeDoctorsSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const navigation = useNavigation();
  const { data: freeDoctors, loading, error, reload } = useFreeDoctors();

  // The sheet is closed before navigating so that it doesn't stay open over the profile. The
  // record is copied with doctor_id repeated as id.
  function openProfile(doctor: FreeDoctorRecord) {
    onClose();
    NavigateTo({ navigation }, "DoctorDetail", { item: { ...doctor, id: doctor.doctor_id } });
  }

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      label="Free doctors"
      height={heightFor(freeDoctors?.length ?? 0)}
      scrollable
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <FreeDoctorListing freeDoctors={freeDoctors} onItemClick={openProfile} onClose={onClose} />
      {loading && <Loader />}
      {error !== undefined && !loading && <LoadFailure compact error={error} onRetry={reload} />}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 22, borderTopRightRadius: 22, backgroundColor: ClassicColors.background_color },
  content: { gap: 8, padding: 16, paddingTop: 0 },
});
