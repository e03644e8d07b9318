/*
 * Checks that short, embed and watch addresses, and a bare id, all give the same id.
 */
import { videoIdOf } from "./posts";

test.each([
  ["https://youtu.be/abc123", "abc123"],
  ["https://www.youtube.com/embed/abc123?rel=0", "abc123"],
  ["https://www.youtube.com/watch?list=1&v=abc123", "abc123"],
  ["abc123", "abc123"],
])("the player is given the id in %s", (address, id) => {
  expect(videoIdOf(address)).toBe(id);
});
