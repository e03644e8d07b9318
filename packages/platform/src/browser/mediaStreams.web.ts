const stop = (stream: MediaStream | undefined) => stream?.getTracks().forEach((track) => track.stop());

/** Opens the camera or the microphone, and gives the function that lets it go, even if it is still opening. */
export function holdStream(
  wanted: MediaStreamConstraints,
  onOpen?: (stream: MediaStream) => void,
  standIn?: () => MediaStream,
) {
  let isHeld = true;
  let held: MediaStream | undefined;

  async function open() {
    try {
      held = await navigator.mediaDevices.getUserMedia(wanted);
    } catch {
      held = standIn?.();
    }
    if (!isHeld) stop(held);
    else if (held) onOpen?.(held);
  }

  void open();
  return () => {
    isHeld = false;
    stop(held);
  };
}
