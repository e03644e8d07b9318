/*
 * Loads an insured doctor's profile by the id in the route and hands it to the page once it
 * arrives. Until then it shows the header card, if the route brought a record, above a loader or a
 * failure with retry. The navigation bar follows the loaded name.
 */
import { useLayoutEffect } from "react";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";

import { HeaderCard } from "./cards/HeaderCard";
import { ProfileLoader } from "./placeholders";
import { ProfilePage } from "./ProfilePage";
import { ShareButton } from "./ShareButton";
import { useInsuredProfile } from "./useInsuredProfile";

export function InsuredDoctorDetail({ navigation, route: { params } }: ScreenProps<"DoctorDetail">) {
  // Callers pass the doctor in different shapes. || skips 0 and "" as well as missing values, so
  // the first usable id wins.
  const doctorId = params.doc?.worker || params.doctor?.worker || params.item?.id || params.id || "";
  const { data: profile, loading, error, reload } = useInsuredProfile(doctorId);
  const name = profile?.doctor.doc_name;

  useLayoutEffect(() => {
    navigation.setOptions({
      title: name ?? "Doctor Profile",
      headerRight: name ? () => <ShareButton doctorId={doctorId} /> : undefined,
    });
  }, [navigation, name, doctorId]);

  // The record from the route keeps its place in the header, so the card does not change when the
  // rest loads.
  if (profile) return <ProfilePage profile={profile} headerDoctor={params.doc ?? profile.doctor} />;

  return (
    <Screen edges={["bottom"]} backgroundColor={ClassicColors.divider_color}>
      {params.doc && <HeaderCard doctor={params.doc} />}
      {loading ? (
        <ProfileLoader small={Boolean(params.doc)} />
      ) : (
        Boolean(error) && <LoadFailure error={error} message="The profile could not be loaded" onRetry={reload} />
      )}
    </Screen>
  );
}
