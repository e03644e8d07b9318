import { type PropsWithChildren, useEffect, useState } from "react";
import { View } from "react-native";

/** Longer than it takes to see that something has moved, and to hold back. */
const DEAF_MS = 500;

/** Holds buttons that what loads above them may push along: a tap that comes right after that was meant for what stood there. */
export function DeafWhenMoved({ children }: PropsWithChildren) {
  const [place, setPlace] = useState<{ top: number; isNew: boolean }>();

  useEffect(() => {
    if (!place?.isNew) return undefined;
    const timer = setTimeout(() => setPlace({ ...place, isNew: false }), DEAF_MS);
    return () => clearTimeout(timer);
  }, [place]);

  return (
    <View
      style={{ pointerEvents: place?.isNew ? "none" : "auto" }}
      onLayout={({ nativeEvent: { layout } }) =>
        setPlace((last) => (last?.top === layout.y ? last : { top: layout.y, isNew: last !== undefined }))
      }
    >
      {children}
    </View>
  );
}
