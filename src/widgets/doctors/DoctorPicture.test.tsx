/*
 * Checks that a failed photo is remembered by its address and not for the view as a whole.
 */
import { act, render, screen } from "@testing-library/react-native";

import { DOC_GENERAL_PLACEHOLDER } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";

import { DoctorPicture } from "./DoctorPicture";

const picture = () => screen.UNSAFE_getByType(Picture).props;

test("one doctor's broken photo does not hide the next doctor's", () => {
  render(<DoctorPicture uri="https://example.com/broken.png" size={16} />);
  act(() => void picture().onError());
  expect(picture().source).toBe(DOC_GENERAL_PLACEHOLDER);

  // `rerender` keeps the mounted component and its state, where a second `render` would start
  // afresh and prove nothing.
  screen.rerender(<DoctorPicture uri="https://example.com/next.png" size={16} />);
  expect(picture().source).toBe("https://example.com/next.png");
});
