/*
 * Replaces the video library with plain views and a recorded room. The room's view hands
 * `mockRoom` to its ref, so what the app calls on the ref can be checked there. Room events are
 * fired on the views by test id, and headphones are read from `mockHeadphones`.
 */
import type { ComponentProps } from "react";
import type { View } from "react-native";

type ViewProps = ComponentProps<typeof View>;

/** What the app asked of the video library's room. */
export const mockRoom = {
  connect: jest.fn(),
  disconnect: jest.fn(),
  flipCamera: jest.fn(),
  setLocalVideoEnabled: jest.fn(),
  setLocalAudioEnabled: jest.fn(),
  setBluetoothHeadsetConnected: jest.fn(),
  toggleSoundSetup: jest.fn(),
};

export const mockHeadphones = { wired: false, bluetooth: false };

// `mockClear` forgets the calls but keeps the functions, and the headphones are changed in place,
// because the factories below hold on to these same objects.
beforeEach(() => {
  for (const operation of Object.values(mockRoom)) operation.mockClear();
  Object.assign(mockHeadphones, { wired: false, bluetooth: false });
});

// Tests run the library's side of the room, which the journeys never see.
jest.mock(
  "@platform/videoRoom",
  () => jest.requireActual<{ twilioClient: object }>("@platform/videoRoom/twilioClient").twilioClient,
);

// Plain views that keep their props: `fireEvent(screen.getByTestId("room"), "roomDidConnect")`.
jest.mock("@twilio/video-react-native-sdk", () => {
  const react = jest.requireActual<typeof import("react")>("react");
  const native = jest.requireActual<typeof import("react-native")>("react-native");
  const view = (testID: string) => (props: ViewProps) => react.createElement(native.View, { ...props, testID });
  return {
    TwilioVideo({ ref, ...props }: ViewProps & { ref: React.Ref<object> }) {
      react.useImperativeHandle(ref, () => mockRoom, []);
      // Called as a function, not rendered as a component: `view` makes a new function each time,
      // which React would take for another component and mount afresh at each render.
      return view("room")(props);
    },
    TwilioVideoLocalView: view("own-video"),
    TwilioVideoParticipantView: view("doctor-video"),
  };
});

jest.mock("react-native-device-info", () => ({
  isWiredHeadphonesConnected: async () => mockHeadphones.wired,
  isBluetoothHeadphonesConnected: async () => mockHeadphones.bluetooth,
}));

jest.mock("expo-keep-awake", () => ({ useKeepAwake: () => undefined }));
