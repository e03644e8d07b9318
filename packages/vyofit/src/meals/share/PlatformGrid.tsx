/*
 * Lays out the share targets as a row of equally wide buttons, a coloured disc with an icon above
 * a caption. The parent names the running share through `activePlatformId`; the matching button
 * shows a spinner and is disabled, while the others still pass their presses on. Whether such a
 * press starts anything is for the parent to decide.
 */
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";
import type { PlatformId, SharePlatform } from "./sharePlatforms";

/** Marks of our own, in colours that the apps' users know them by. */
const MARKS = {
  download: { fill: background.primary.quaternary, ink: content.primary.default },
  whatsapp: { fill: "#25B35B", ink: content.gray.white },
  instagram: { fill: "#D6357F", ink: content.gray.white },
  facebook: { fill: "#1F6FE0", ink: content.gray.white },
  snapchat: { fill: "#FFE11A", ink: content.gray.emphasis },
};

type Props = {
  platforms: SharePlatform[];
  /**
   * `undefined` while no share is running; it matches no platform, so no button is busy.
   */
  activePlatformId: PlatformId | undefined;
  onPlatformPress: (platform: SharePlatform) => void;
};

export function PlatformGrid({ platforms, activePlatformId, onPlatformPress }: Props) {
  return (
    <Row gap={0} style={styles.grid}>
      {platforms.map((platform) => (
        <PlatformButton
          key={platform.id}
          platform={platform}
          busy={platform.id === activePlatformId}
          onPress={() => onPlatformPress(platform)}
        />
      ))}
    </Row>
  );
}

type ButtonProps = { platform: SharePlatform; busy: boolean; onPress: () => void };

function PlatformButton({ platform: { id, label }, busy, onPress }: ButtonProps) {
  // Icon and colours are both looked up by id, so a new `PlatformId` needs an entry of that name
  // in `ImageAssets` and in `MARKS`. Without the latter, the next line would destructure
  // `undefined` and throw.
  const Icon = ImageAssets[id];
  const { fill, ink } = MARKS[id];
  // Saving can be over before the second half of a double tap lands, so the button rests after each share.
  return (
    <Touchable
      label={`Share via ${label}`}
      commits={String(busy)}
      disabled={busy}
      onPress={onPress}
      style={styles.button}
    >
      <Disc size={48} color={fill}>
        {busy ? <Spinner color={ink} /> : <Icon size={24} color={ink} />}
      </Disc>
      <Caption variant="caption3Regular" numberOfLines={1} maxFontSizeMultiplier={1.1}>
        {label}
      </Caption>
    </Touchable>
  );
}

/**
 * `flex: 1` shares out the row: five buttons in a grid 400 wide get (400 − 2 × 8) / 5 = 76.8 each.
 */
const styles = StyleSheet.create({
  grid: { paddingTop: 16, paddingHorizontal: 8, borderTopWidth: 1, borderColor: stroke.gray.disable },
  button: { flex: 1, alignItems: "center", gap: 6 },
});
