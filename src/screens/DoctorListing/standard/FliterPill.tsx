/*
 * Draws one rounded button that holds either a picture or the label of a filter. An applied filter
 * changes the border, text and background, and is also passed to Touchable as selected.
 */
import { StyleSheet } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import type { DoctorFilterPill } from "../search/pills";

type Props = Pick<TouchableProps, "label" | "onPress" | "onLayout"> & {
  /**
   * Left out for a button that is not a filter, which then never looks applied.
   */
  filter?: DoctorFilterPill;
  /** Drawn in place of the filter's label. */
  imageSource?: PictureSource;
  /**
   * Adds a loader beside the content; the press stays enabled.
   */
  busy?: boolean;
};

/**
 * `label` goes to Touchable and defaults to the filter's text. Passing another one does not change
 * the text drawn.
 */
export function FliterPill({ filter, imageSource, busy = false, label = filter?.key, ...props }: Props) {
  const isApplied = filter?.isApplied;
  const color = isApplied ? Colors.stroke.primary.default : Colors.content.gray.default;

  return (
    <Touchable {...props} label={label} selected={isApplied} style={[styles.pill, isApplied && styles.applied]}>
      {imageSource ? (
        <Picture source={imageSource} size={20} />
      ) : (
        <AppText variant="body3Medium" color={color}>
          {filter?.key}
        </AppText>
      )}
      {busy && <Loader size={16} color={color} />}
    </Touchable>
  );
}

/**
 * Both states share one border width, so toggling a pill does not move its neighbours.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.stroke.gray.default,
  },
  applied: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.quaternary },
});
