import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { IC_PDF } from "@/assets/imageAssets";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  uri: string | undefined;
  fileType: string;
  label: string;
  onPress?: () => void;
  thumbnailStyle?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
};

export function MedicalRecordThumbnail({ uri, fileType, label, onPress, thumbnailStyle, children }: Props) {
  const isPdf = /pdf/i.test(fileType) || /\.pdf/i.test(uri ?? "");

  return (
    <Touchable label={label} onPress={onPress} exactTouchArea style={[styles.tile, thumbnailStyle]}>
      {isPdf ? (
        <Picture source={IC_PDF} size={36} />
      ) : (
        <Picture source={uri} contentFit="cover" contentPosition="top" style={StyleSheet.absoluteFill} />
      )}
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 67,
    height: 80,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.gray.secondary,
  },
});
