/*
 * Draws one speciality that can be called now, with its icon, name, some doctors' pictures, a
 * count and a call button, plus a placeholder in the same card style. Everything shown comes from
 * the info prop, and a press goes straight to onCall, so the parent decides what a call does.
 */
import Video from "lucide-react-native/icons/video";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { overlays } from "@/components/tokens/overlays";
import type { InstantSpeciality } from "@/model/instantCall";

import { SpecialityIcon } from "../SpecialityIcon";
import { AvatarRow } from "../waitingRoom/AvatarRow";

const PICTURES_SHOWN = 2;

/**
 * The list of doctors decides whether the badge appears, but its number comes from the count. With
 * 5 doctors listed and a count of 12, two pictures are followed by +10. A missing list gives no
 * pictures and no badge. The button's label includes the name, so a screen reader can tell the
 * cards' buttons apart.
 */
export function DoctorCard({ info, onCall }: { info: InstantSpeciality; onCall: () => void }) {
  const { specialization_name: name } = info;
  const count = info.online_doctors_count ?? 0;
  const doctors = info.doctors ?? [];

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <SpecialityIcon speciality={info} size={32} />
        <CustomFontTextView variant="title" numberOfLines={1} style={styles.fill}>
          {name}
        </CustomFontTextView>
      </View>
      <View style={styles.row}>
        <AvatarRow avatars={doctors.slice(0, PICTURES_SHOWN)} size={20} overlap={4}>
          {doctors.length > PICTURES_SHOWN && (
            <CustomFontTextView variant="label" style={styles.more}>{`+${count - PICTURES_SHOWN}`}</CustomFontTextView>
          )}
        </AvatarRow>
        <CustomFontTextView variant="label" style={[styles.fill, styles.available]}>
          {`${count} ${count === 1 ? "doctor" : "doctors"} available`}
        </CustomFontTextView>
        <Button look="navy" size="small" icon={Video} label={`Start call, ${name}`} onPress={onCall}>
          Start call
        </Button>
      </View>
    </View>
  );
}

/**
 * Its content needs 32 + 8 + 30 = 70, or 98 with padding, so the card's minHeight of 108 sets the
 * height.
 */
export function InstantDoctorCardSkeleton() {
  return (
    <View style={styles.card}>
      <SkeletonBlock width="60%" height={32} radius={16} />
      <View style={styles.row}>
        <SkeletonBlock width={143} height={16} radius={8} />
        <View style={styles.fill} />
        <SkeletonBlock width={30} height={30} radius={8} />
        <SkeletonBlock width={30} height={30} radius={8} />
      </View>
    </View>
  );
}

/**
 * Both the real card and the skeleton use card, so a change to its height or padding moves them
 * together. The badge's marginLeft of -4 matches the overlap passed to AvatarRow; change them as a
 * pair.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: "space-between",
    gap: 8,
    minHeight: 108,
    marginBottom: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colorScheme.AppWhite,
    boxShadow: overlays.cardShadow,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  fill: { flex: 1 },
  available: { color: colorScheme.AppGreen },
  more: {
    marginLeft: -4,
    paddingHorizontal: 3,
    borderRadius: 6,
    fontSize: 10,
    lineHeight: 18,
    backgroundColor: colorScheme.instant_confirmation_card_border,
  },
});
