/*
 * Draws a titled card that folds its content away and turns its arrow as it opens. The open state
 * stays inside, and the parent learns of a press through onToggle.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useState, type ReactNode } from "react";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { classic, ClassicCard } from "../ClassicCard";

type Props = { title: string; onToggle: () => void; children: ReactNode };

export function CollapsibleCard({ title, onToggle, children }: Props) {
  const [open, setOpen] = useState(false);
  // The arrow follows the open state, turning half a circle one way on opening and back on
  // closing.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(open ? "180deg" : "0deg") }] }));

  // The parent is called on closing as well as opening, and isn't told which. It runs before the
  // new state is rendered, so it can't measure the opened content yet.
  function toggle() {
    setOpen(!open);
    onToggle();
  }

  // Folded content is unmounted, so any state that has to survive belongs in the parent.
  return (
    <ClassicCard>
      <Touchable aria-expanded={open} onPress={toggle} style={classic.spread}>
        <CustomFontTextView variant="heading">{title}</CustomFontTextView>
        <Animated.View style={turn}>
          <ChevronDown size={20} color={ClassicColors.title_color} />
        </Animated.View>
      </Touchable>
      {open && (
        <>
          <Divider />
          {children}
        </>
      )}
    </ClassicCard>
  );
}
