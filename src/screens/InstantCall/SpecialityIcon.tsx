import { Disc } from "@/components/layout/Disc";
import { Colors } from "@/components/tokens/Colors";
import type { InstantSpeciality } from "@/model/instantCall";
import { Picture } from "@foundation/pictures/Picture";

export function SpecialityIcon({ speciality, size }: { speciality: InstantSpeciality; size: number }) {
  return (
    <Disc size={size} color={Colors.background.primary.light}>
      <Picture source={speciality.specialization_icon} size={size * 0.7} />
    </Disc>
  );
}
