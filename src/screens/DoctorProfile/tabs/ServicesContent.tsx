/*
 * Shows a doctor's expertise and treated conditions as two cards. The lists come ready split from
 * `servicesOf`, and a card whose list is empty is not drawn, so either may appear alone.
 */
import BriefcaseMedical from "lucide-react-native/icons/briefcase-medical";
import Stethoscope from "lucide-react-native/icons/stethoscope";

import type { ProfileDoctor } from "@/model/doctorProfile";
import { CONDITIONS_TREATED } from "@/services/texts/labels";

import { servicesOf } from "../profileTexts";
import { InfoCard } from "./InfoCard";

export function ServicesContent({ doctor }: { doctor: ProfileDoctor }) {
  const { expertise, conditions } = servicesOf(doctor);

  return (
    <>
      <InfoCard title="Expertise" icon={BriefcaseMedical} items={expertise} layout="twoColumn" />
      <InfoCard title={CONDITIONS_TREATED} icon={Stethoscope} items={conditions} layout="twoColumn" />
    </>
  );
}
