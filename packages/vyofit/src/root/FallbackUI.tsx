/*
 * Renders the signed-out placeholder: a blurred picture with a banner that springs up from below
 * and carries a status text and a login button. It does not sign in by itself: coming into view
 * asks the host for a session, and the button emits an event. Progress and failure come back
 * through `useAuth`, and they choose the text.
 */
import { useEffect } from "react";
import { DeviceEventEmitter, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedStyle, withSpring } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

import { ImageAssets } from "../shared-core/assets/ImageAssets";
import { LOGIN_FAILED } from "../shared-core/auth/model";
import { askHostForSession, useAuth, useAuthStore } from "../shared-core/auth/useAuthStore";
import { useStoreHasHydrated } from "../shared-core/hydration";
import { background, content } from "../shared-core/tokens/FitColors";
import { black } from "../shared-core/tokens/rgba";
import { FitButton } from "../shared-core/ui/FitButton";
import { FitText } from "../shared-core/ui/FitText";
import { useFitStatusBar } from "../shared-core/ui/useFitStatusBar";

/**
 * The banner starts this far below its resting place, and the spring brings the offset from 100 to
 * 0.
 */
const BANNER_RISE = 100;
const slideUp = () => withSpring(0, { damping: 25, stiffness: 230, mass: 1 });

/** An earlier sign-in may have failed, so each time the placeholder comes into view the host may try again. */
function useHostSignIn() {
  const focused = useScreenFocused();
  const isRestored = useStoreHasHydrated(useAuthStore);

  // Waits until the stored auth state is restored, as asking earlier would not take a kept session
  // into account. Losing focus asks nothing; gaining it again does.
  useEffect(() => {
    if (focused && isRestored) askHostForSession();
  }, [focused, isRestored]);
}

/** What the tab shows while the module is not signed in. */
export function FallbackUI({ message = "Please log in to continue.", backgroundImage = ImageAssets.dashboard }) {
  const { isLoading, loginError } = useAuth();
  useHostSignIn();
  const offset = useAnimation(BANNER_RISE, slideUp);
  // The shared value is read inside the style callback, so the banner moves without a React render
  // for each frame.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  useFitStatusBar({ style: "light-content" });

  // `LOGIN_FAILED` is shown as it stands, while another error gets the prefix: "timeout" would
  // read "Login failed: timeout". Without an error this string goes unused, and `message` is
  // shown.
  const reason = loginError === LOGIN_FAILED ? loginError : `Login failed: ${loginError}`;
  const idleText = loginError ? reason : message;
  return (
    <View style={styles.page}>
      <Picture source={backgroundImage} contentFit="cover" blurRadius={10} style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.banner, slide]}>
        <FitText variant="body2Medium" color={content.gray.white} style={styles.text}>
          {isLoading ? "Logging in..." : idleText}
        </FitText>
        <FitButton
          loading={isLoading}
          style={isLoading && styles.busy}
          onPress={() => DeviceEventEmitter.emit("login")}
        >
          Login now
        </FitButton>
      </Animated.View>
    </View>
  );
}

/**
 * `busy` appends the alpha digits 80, about half opacity, so the colour token must be a six-digit
 * hex string. The page clips its overflow, which hides what of the banner is still below the edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "flex-end", overflow: "hidden" },
  banner: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16, backgroundColor: black(0.6) },
  text: { flex: 1 },
  busy: { backgroundColor: `${background.primary.default}80` },
});
