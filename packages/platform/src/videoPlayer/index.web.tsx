import CirclePlay from "lucide-react-native/icons/circle-play";
import { StyleSheet, Text, View } from "react-native";

import type { VideoPlayerProps } from "./types";

/** The browser build loads nothing from outside, so it only says what a phone would play. */
export function VideoPlayer({ videoId, height }: VideoPlayerProps) {
  return (
    <View style={[styles.stage, { height }]}>
      <CirclePlay size={56} color="#FFFFFF" strokeWidth={1.25} />
      <Text style={styles.caption}>{`On a phone, video ${videoId} plays here`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: "center", justifyContent: "center", gap: 12, backgroundColor: "#10151F" },
  caption: { color: "#C5CEDE", fontSize: 13 },
});
