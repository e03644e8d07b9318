import { StyleSheet, View } from "react-native";

import { background, content, stroke } from "../shared-core/tokens/FitColors";
import { FitText } from "../shared-core/ui/FitText";

const TONES = {
  gray: { fill: background.gray.tertiary, rim: "transparent", ink: content.gray.secondary },
  primary: { fill: background.primary.quaternary, rim: "transparent", ink: content.primary.default },
  success: { fill: background.success.light, rim: stroke.success.default, ink: content.success.emphasis },
};

export function Tag({ tone, children }: { tone: keyof typeof TONES; children: string }) {
  const { fill, rim, ink } = TONES[tone];
  return (
    <View style={[styles.tag, { backgroundColor: fill, borderColor: rim }]}>
      <FitText variant="captionMedium" color={ink}>
        {children}
      </FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, borderWidth: 1 },
});
