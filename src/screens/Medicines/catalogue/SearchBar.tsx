/*
 * Wraps the search box in a frame that shrinks a little while touched and loses its margins and
 * round corners as the list scrolls. Both effects are shared values read in one animated style, so
 * neither needs a render. The text itself belongs to the caller.
 */
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { type SharedValue, interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { Loader } from "@/components/feedback/Loader";
import { SearchBox } from "@/components/fields/SearchBox";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";

/** Over this much scrolling the bar spreads to the screen's edges. */
const SPREAD = 50;

type Props = { value: string; onSearch: (text: string) => void; loading: boolean; scrollY: SharedValue<number> };

export function SearchBar({ value, onSearch, loading, scrollY }: Props) {
  const scale = useSharedValue(1);
  // Returns a handler, so calling it while rendering starts no animation yet.
  const scaleTo = (size: number) => () => scale.set(withTiming(size, { duration: 100 }));
  const frame = useAnimatedStyle(() => {
    // Falls from 1 at the top to 0 at 50. At 25 it is 0.5, which gives margins of 8 and 7 and a
    // radius of 4. Clamping keeps the margins from turning negative further down, or from growing
    // when the list is pulled past its top.
    const inset = interpolate(scrollY.get(), [0, SPREAD], [1, 0], "clamp");
    return {
      marginHorizontal: 16 * inset,
      marginVertical: 14 * inset,
      borderRadius: 8 * inset,
      transform: [{ scale: scale.get() }],
    };
  });

  // A touch that is taken over, by a scroll for example, ends in a cancel, and without that
  // handler the bar would stay small.
  return (
    <Animated.View
      onTouchStart={scaleTo(0.98)}
      onTouchEnd={scaleTo(1)}
      onTouchCancel={scaleTo(1)}
      style={[styles.frame, frame]}
    >
      <SearchBox
        placeholder="Search medicines..."
        value={value}
        onChangeText={onSearch}
        trailing={loading && <Loader label="Searching" color={ClassicColors.link_color} />}
        boxStyle={styles.box}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: ClassicColors.white, boxShadow: overlays.cardShadow },
  box: { borderWidth: 0 },
});
