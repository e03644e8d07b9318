/*
 * Shows the live back camera and hands one picture, taken or picked from the gallery, to the
 * caller through `onPhoto`. The permission is loaded first, and a refusal calls `onClose`. The
 * preview is mounted only while the screen is focused and the permission is there, so leaving the
 * screen drops it and a return begins again at "starting". From there the preview's callbacks or a
 * timer decide between "live" and "unavailable", and each of these offers its own way to a
 * picture.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";

import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { CameraPreview } from "@platform/camera";
import type { CameraHandle } from "@platform/camera/types";
import type { LocalFile } from "@platform/files/types";
import { pickPictures } from "@platform/pickers";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { showErrorToast } from "../../shared-core/toasts/toastManager";
import { content } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitScreen } from "../../shared-core/ui/FitScreen";
import { Disc } from "../../shared-core/ui/layout";
import { RoundButton } from "../RoundButton";
import { allowCamera } from "./allowCamera";
import { CameraNotice } from "./CameraNotice";

/** A phone without a back camera may never say so. */
const PATIENCE_MS = 3000;

type Props = { onPhoto: (photo: LocalFile) => void; onClose: () => void };

export function Viewfinder({ onPhoto, onClose }: Props) {
  const isFocused = useScreenFocused();
  // A link leads here without having asked.
  const permission = useLoad(allowCamera, [], { onSuccess: (isAllowed) => isAllowed || onClose() });
  // Kept out here, as the system's picker may cover the screen.
  const gallery = useAction(() => pickPictures({ quality: 1 }), {
    // Only the first picture is used. With an empty list `photo` is undefined, so nothing is
    // passed on and no error is shown.
    onSuccess: ([photo]) => photo && onPhoto(photo),
    onError: () => showErrorToast("Failed to load image"),
  });

  return (
    <FitScreen dark backgroundColor={content.gray.black}>
      {isFocused && permission.data && <LiveCamera onPhoto={onPhoto} openGallery={() => gallery.run()} />}
      <RoundButton label="Close camera" icon={ImageAssets.cross} onPress={onClose} />
    </FitScreen>
  );
}

/**
 * The preview stays mounted in all three states, since it is what reports readiness. A camera that
 * becomes ready after the timeout therefore still replaces the notice with the shutter.
 */
function LiveCamera({ onPhoto, openGallery }: Pick<Props, "onPhoto"> & { openGallery: () => void }) {
  const camera = useRef<CameraHandle>(null);
  const [status, setStatus] = useState<"starting" | "live" | "unavailable">("starting");
  // Without a camera in the ref this gives undefined, which the check below drops silently. Only a
  // capture that fails shows the toast.
  const shutter = useAction(async () => camera.current?.capture(), {
    onSuccess: (photo) => photo && onPhoto(photo),
    onError: () => showErrorToast("Failed to capture photo"),
  });

  useEffect(() => {
    // The timer belongs to "starting" alone. A camera that is ready after one second changes the
    // status, and the cleanup then cancels the timer before it could call the camera unavailable
    // at three.
    if (status !== "starting") return undefined;
    const timer = setTimeout(() => setStatus("unavailable"), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [status]);

  return (
    <>
      <CameraPreview
        ref={camera}
        facing="back"
        onReady={() => setStatus("live")}
        onUnavailable={() => setStatus("unavailable")}
        style={StyleSheet.absoluteFill}
      />
      {status === "starting" && <CameraNotice title="Starting camera…" busy />}
      {status === "unavailable" && (
        <CameraNotice title="Camera not available">
          <FitButton look="light" onPress={openGallery}>
            Open Gallery
          </FitButton>
        </CameraNotice>
      )}
      {status === "live" && (
        <>
          <RoundButton
            label="Open Gallery"
            icon={ImageAssets.ic_gallery}
            onPress={openGallery}
            style={styles.gallery}
          />
          <Touchable
            label="Take photo"
            disabled={shutter.busy}
            onPress={() => shutter.run()}
            style={[styles.shutter, shutter.busy && styles.firing]}
          >
            <Disc size={58} color={content.gray.white} />
          </Touchable>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  gallery: { left: 32, bottom: 47 },
  shutter: {
    position: "absolute",
    bottom: 32,
    alignSelf: "center",
    padding: 4,
    borderRadius: 37,
    borderWidth: 4,
    borderColor: content.gray.white,
  },
  firing: { opacity: 0.7 },
});
