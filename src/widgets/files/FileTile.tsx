import Trash2 from "lucide-react-native/icons/trash-2";
import X from "lucide-react-native/icons/x";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle, StyleSheet } from "react-native";

import { IC_PDF } from "@/assets/imageAssets";
import { IconButton } from "@/components/buttons/IconButton";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { Picture } from "@foundation/pictures/Picture";
import { removing } from "@foundation/press/DoubleTapShield";
import { Touchable } from "@foundation/press/Touchable";

import { MorePages } from "./MorePages";

const { content, background } = Colors;

/** The badge that removes a file: a cross on the tile's corner, dark or in red, or a bin inside the tile. */
const BADGES = {
  cross: { icon: X, color: content.additional.white, look: { backgroundColor: content.gray.default } },
  paleCross: { icon: X, color: content.danger.emphasis, look: { backgroundColor: background.danger.default } },
  bin: {
    icon: Trash2,
    color: content.gray.default,
    look: { top: 4, right: 4, backgroundColor: background.additional.white, boxShadow: overlays.barShadow },
  },
};

export type FileTileProps = {
  uri: string | undefined;
  /** A MIME type, or a word such as "PDF". */
  fileType: string | undefined;
  label: string;
  /** What the sign of a PDF is called, if not `label`. */
  pdfLabel?: string;
  /** How large that sign is. */
  pdfSize?: number;
  /** How many further pages it stands for. */
  more?: number;
  onPress?: () => void;
  /** Adds a badge that removes the file. */
  onRemove?: () => void;
  badge?: keyof typeof BADGES;
  /** The picture has loaded, or has failed to. */
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
};

/** A small picture of a file, or the sign of a PDF. */
export function FileTile({
  uri,
  fileType = "",
  label,
  pdfLabel = label,
  pdfSize = 36,
  more = 0,
  onPress,
  onRemove,
  badge = "cross",
  onLoadEnd,
  style,
  children,
}: FileTileProps) {
  const { look, ...badgeIcon } = BADGES[badge];
  const isPdf = /pdf/i.test(fileType) || /\.pdf/i.test(uri ?? "");
  const face = (
    <>
      {isPdf ? (
        <Picture source={IC_PDF} size={pdfSize} />
      ) : (
        <Picture
          source={uri}
          recyclingKey={uri}
          contentFit="cover"
          contentPosition="top"
          onLoadEnd={onLoadEnd}
          style={StyleSheet.absoluteFill}
        />
      )}
      {more > 0 && <MorePages count={more} />}
      {children}
    </>
  );

  return (
    <View>
      {onPress ? (
        <Touchable
          label={more > 0 ? `${label}, +${more}` : label}
          onPress={onPress}
          exactTouchArea
          style={[fileTile.box, style]}
        >
          {face}
        </Touchable>
      ) : (
        <View accessible role="img" aria-label={isPdf ? pdfLabel : label} style={[fileTile.box, style]}>
          {face}
        </View>
      )}
      {onRemove && (
        <IconButton
          {...badgeIcon}
          size={13}
          label={`Remove ${label}`}
          exactTouchArea
          commits
          onPress={removing(onRemove)}
          style={[fileTile.badge, look]}
        />
      )}
    </View>
  );
}

export const fileTile = StyleSheet.create({
  box: {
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
  badge: {
    position: "absolute",
    top: -8,
    right: -6,
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
  },
});
