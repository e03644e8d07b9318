/*
 * Shows a doctor's picture, name, place and fee in one card. Loading does not swap in a skeleton:
 * the card is drawn with whatever has arrived, and the verified mark and the fee label wait until
 * loading is over.
 */
import { StyleSheet, View } from "react-native";

import { IC_VERIFIED } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { StrikeThroughText } from "@/components/text/StrikeThroughText";
import { Colors } from "@/components/tokens/Colors";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Picture } from "@foundation/pictures/Picture";

type Props = {
  doctorName: string;
  doctorPic: string | undefined;
  /** Empty for an online consultation. */
  hospitalName: string;
  /**
   * An empty string leaves out the struck-through price.
   */
  originalPrice: string;
  discountedPrice: string;
  loading: boolean;
};

const { secondary, emphasis } = Colors.content.gray;

export function DoctorInfoCard({
  doctorName,
  doctorPic,
  hospitalName,
  originalPrice,
  discountedPrice,
  loading,
}: Props) {
  // Without a name the card disappears, but only after loading, so it keeps its place while the
  // name is on its way.
  if (!doctorName && !loading) return null;

  // The fee label depends on hospitalName alone: a name gives "Clinic Fee", an empty string
  // "Online Fee". It is held back while loading because a name that has not arrived yet would read
  // as an online consultation.
  return (
    <View style={styles.card}>
      <DoctorPicture uri={doctorPic} size={50} radius={10} style={styles.picture} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <AppText variant="body2Bold" color={emphasis} style={styles.name}>
            {doctorName}
          </AppText>
          {!loading && <Picture source={IC_VERIFIED} size={16} label="Verified" />}
        </View>
        {hospitalName !== "" && <AppText color={secondary}>{hospitalName}</AppText>}
        <View style={[styles.line, styles.fee]}>
          <View style={styles.feeLabel}>
            {!loading && <AppText color={secondary}>{hospitalName ? "Clinic Fee" : "Online Fee"}</AppText>}
          </View>
          {originalPrice !== "" && <StrikeThroughText textAlign="right">{originalPrice}</StrikeThroughText>}
          <AppText variant="body3Bold" color={emphasis}>
            {discountedPrice}
          </AppText>
        </View>
      </View>
    </View>
  );
}

/**
 * The name may shrink, which keeps the verified mark beside a long one. feeLabel grows to push the
 * prices to the right.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.stroke.gray.default,
  },
  picture: { height: 48 },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1 },
  fee: { flexWrap: "wrap", justifyContent: "flex-end" },
  feeLabel: { flexGrow: 1, minWidth: "30%" },
});
