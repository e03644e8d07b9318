// Replaces the audio module with players whose methods record their calls.
jest.mock("expo-audio", () => ({
  createAudioPlayer: jest.fn(() => ({ addListener: jest.fn(), play: jest.fn(), pause: jest.fn(), release: jest.fn() })),
}));
