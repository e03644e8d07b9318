/*
 * The small pill button of the home's banners, built on the shared Button. Whether it starts a
 * call decides between a camera in front and an arrow behind.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import Video from "lucide-react-native/icons/video";
import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { colorScheme } from "@/components/tokens/colorScheme";

const { AppBlue, AppWhite } = colorScheme;

type Props = {
  title: string | undefined;
  /** A button that starts a call leads with a camera; any other ends in an arrow. */
  startsCall?: boolean;
  /**
   * Shows the loader and disables the button together, so a second press cannot repeat an action
   * under way.
   */
  busy?: boolean;
  color?: string;
  onPress: () => void;
};

export function BannerButton({ title, startsCall = false, busy = false, color = AppBlue, onPress }: Props) {
  return (
    <Button
      look="navy"
      color={color}
      icon={startsCall ? Video : undefined}
      iconSize={16}
      after={!startsCall && <ArrowRight size={14} color={AppWhite} />}
      loading={busy}
      loaderSize={16}
      disabled={busy}
      pressedOpacity={0.7}
      onPress={onPress}
      style={styles.pill}
      textStyle={styles.title}
    >
      {title}
    </Button>
  );
}

/**
 * The radius is half the minimum height, which makes the ends round. The width limit keeps a long
 * title inside the card.
 */
const styles = StyleSheet.create({
  pill: { gap: 6, maxWidth: "100%", minHeight: 30, paddingHorizontal: 14, borderRadius: 15 },
  title: { fontSize: 12 },
});
