/** In the browser a link without an address ignores the Enter key. */
export const linkPress = (onPress: () => void) => ({
  role: "link",
  onPress,
  onKeyDown: ({ key }: { key: string }) => key === "Enter" && onPress(),
});
