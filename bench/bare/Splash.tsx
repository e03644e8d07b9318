/*
 * Shows a logo and a loader while it posts one registration request, and reports back through
 * onDone once the reply has come.
 */
import axios from "axios";
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";

import logo from "@/assets/images/logo-white.svg";
import { Loader } from "@/components/feedback/Loader";
import { Picture } from "@foundation/pictures/Picture";

/** What Heliva does before Home, without what it keeps of the reply. */
export function Splash({ onDone }: { onDone: () => void }) {
  // Calls the onDone of the latest render, so the effect can keep its empty dependency list and
  // send the request once per mount even if the parent passes a new function.
  const done = useEffectEvent(onDone);

  useEffect(() => {
    const device = { platform: "android", device_id: "bare" };
    void axios.postForm("/api/v4/auth/register_for_notifications", device).then(() => done());
  }, []);

  return (
    <View>
      <Picture source={logo} style={{ width: 200, height: 100 }} />
      <Loader size="small" />
    </View>
  );
}
