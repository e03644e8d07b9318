import ArrowRight from "lucide-react-native/icons/arrow-right";
import Video from "lucide-react-native/icons/video";
import { StyleSheet } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { Touchable } from "@foundation/press/Touchable";

import { insuredText } from "../insuredText";

const { AppBlue, AppWhite } = colorScheme;

type Props = {
  title: string | undefined;
  /** A button that starts a call leads with a camera; any other ends in an arrow. */
  startsCall?: boolean;
  busy?: boolean;
  color?: string;
  onPress: () => void;
};

export function BannerButton({ title, startsCall = false, busy = false, color = AppBlue, onPress }: Props) {
  return (
    <Touchable disabled={busy} onPress={onPress} style={[styles.pill, { backgroundColor: color }]}>
      {startsCall && (busy ? <Loader size={16} color={AppWhite} /> : <Video size={16} color={AppWhite} />)}
      <CustomFontTextView numberOfLines={1} style={[insuredText.captionStrong, insuredText.onDark, styles.title]}>
        {title}
      </CustomFontTextView>
      {!startsCall && <ArrowRight size={14} color={AppWhite} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    maxWidth: "100%",
    minHeight: 30,
    paddingHorizontal: 14,
    borderRadius: 15,
  },
  title: { flexShrink: 1 },
});
