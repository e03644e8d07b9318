/*
 * Lays square badges with rounded corners in a row, each pulled over its left neighbour by a
 * negative margin. What is passed as `children` follows after the last badge.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { IC_FLASH } from "@/assets/imageAssets";
import { colorScheme } from "@/components/tokens/colorScheme";
import { FLASH } from "@/widgets/instantCall/avatars";
import { Picture } from "@foundation/pictures/Picture";

type Props = { avatars: readonly string[]; size: number; overlap?: number; children?: ReactNode };

/** Doctors' pictures, each laid over the one before. */
export function AvatarRow({ avatars, size, overlap = size * 0.3, children }: Props) {
  // The index serves as key because the same picture may occur twice. The first badge gets no
  // overlap, or the whole row would shift to the left.
  return (
    <View style={styles.row}>
      {avatars.map((avatar, index) => (
        <AvatarBadge key={index} avatar={avatar} size={size} overlap={index > 0 ? overlap : 0} />
      ))}
      {children}
    </View>
  );
}

function AvatarBadge({ avatar, size, overlap }: { avatar: string; size: number; overlap: number }) {
  // Corners and border follow the size: 56 gives a radius of 16.8 and a border of 2, while 20 or
  // less gets a border of 1.
  const shape = { width: size, height: size, borderRadius: size * 0.3, borderWidth: size > 20 ? 2 : 1 };
  return (
    <View style={[styles.badge, shape, { marginLeft: -overlap }]}>
      {avatar === FLASH ? (
        <Picture source={IC_FLASH} size={size / 2} />
      ) : (
        <Picture source={avatar} size={size} contentFit="cover" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderColor: colorScheme.AppWhite,
    backgroundColor: colorScheme.CreamColor,
  },
});
