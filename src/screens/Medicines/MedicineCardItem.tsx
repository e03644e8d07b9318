/*
 * Draws one medicine as a card whose button follows the cart: "Add to Cart" while the medicine has
 * no line there, a counter once it has one. The count is read from the store and not kept here, so
 * a tap is dispatched and comes back as a new count. The listing and the cart screen both use the
 * card, and a change made on one therefore shows on the other.
 */
import Minus from "lucide-react-native/icons/minus";
import Plus from "lucide-react-native/icons/plus";
import Trash2 from "lucide-react-native/icons/trash-2";
import { StyleSheet, View } from "react-native";

import { Arriving } from "@/components/animations/Arriving";
import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import { readAmount } from "@/model/amount";
import { isSameId } from "@/model/flags";
import type { ListedMedicine } from "@/model/medicine";
import { PRICE_UNKNOWN } from "@/services/texts/messages";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { addToCart, removeFromCart, updateQuantity } from "@/state/slices/cart";
import { Picture } from "@foundation/pictures/Picture";
import { removing } from "@foundation/press/DoubleTapShield";
import { besideText } from "@foundation/text/enlarged";

export function MedicineCardItem({ product }: { product: ListedMedicine }) {
  const { id, name, price, unit, quantity_text, image } = product;
  const dispatch = useAppDispatch();
  // Undefined when no cart line has this id. The button below treats that like a count of 0.
  const count = useAppSelector(({ cart }) => cart.items.find((line) => isSameId(line.id, id))?.quantity);
  // A line never stays in the cart through this path with a quantity of 0: going from 2 to 1
  // updates it, going from 1 to 0 removes it.
  const setCount = (quantity: number) => dispatch(quantity > 0 ? updateQuantity({ id, quantity }) : removeFromCart(id));

  function add() {
    // A listed price may be text, such as "1,250", which becomes 1250 before it enters the cart,
    // where totals need a number. The check is for undefined and not for a falsy value, so an
    // amount of 0 is not taken for an unknown price.
    const known = readAmount(price);
    if (known === undefined) HVBaseComponent.renderErrorToast(PRICE_UNKNOWN);
    else dispatch(addToCart({ ...product, price: known, quantity: 1 }));
  }

  // The key around the button changes between "add" and "counter", which remounts `Arriving` and
  // plays its entrance at each switch. A step from 2 to 3 keeps the key, so the counter stays
  // mounted and still. A unit, where there is one, follows the price after a slash.
  return (
    <Arriving rise={20} style={medicineCard.box}>
      <Picture source={image} recyclingKey={image} size={82} style={styles.picture} />
      <View style={medicineCard.texts}>
        <CustomFontTextView variant="strong" numberOfLines={2}>
          {name}
        </CustomFontTextView>
        <CustomFontTextView variant="text" style={styles.price}>
          {pkrCommaSeparatedCurrency(price) + (unit ? `/${unit}` : "")}
        </CustomFontTextView>
        <View style={[styles.foot, besideText().row]}>
          {Boolean(quantity_text) && (
            <CustomFontTextView variant="caption" numberOfLines={1} style={styles.chip}>
              {quantity_text}
            </CustomFontTextView>
          )}
          <Arriving key={count ? "counter" : "add"} duration={200} fromScale={1.1} style={styles.action}>
            {count ? (
              <CounterButton name={name} count={count} onChange={setCount} />
            ) : (
              <AddToCartButton name={name} onPress={add} />
            )}
          </Arriving>
        </View>
      </View>
    </Arriving>
  );
}

/**
 * The label names the medicine because the visible text is the same on each card. The listing's
 * tests find the button by this label.
 */
function AddToCartButton({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Button
      look="navy"
      label={`Add to Cart, ${name}`}
      pressedScale={0.95}
      onPress={onPress}
      style={styles.control}
      textStyle={styles.add}
    >
      Add to Cart
    </Button>
  );
}

/**
 * Reports the wanted count through `onChange` and changes nothing itself. At 2 the left button
 * shows a minus and asks for 1; at 1 it shows a bin and asks for 0, which `setCount` turns into a
 * removal, and that press goes through `removing`.
 */
function CounterButton({ name, count, onChange }: { name: string; count: number; onChange: (count: number) => void }) {
  const step = { size: 16, pressedScale: 0.95, color: ClassicColors.white, style: styles.step };

  // The number is a polite live region, so a screen reader speaks the new count after a step
  // without interrupting itself.
  return (
    <View style={[styles.control, styles.counter]}>
      <IconButton
        {...step}
        icon={count === 1 ? Trash2 : Minus}
        label={`Remove one ${name}`}
        commits
        onPress={count === 1 ? removing(() => onChange(0)) : () => onChange(count - 1)}
      />
      <CustomFontTextView variant="strong" aria-live="polite">
        {count}
      </CustomFontTextView>
      {/* It comes up where "Add to Cart" was, so a double tap there must not order two. */}
      <IconButton {...step} icon={Plus} label={`Add one ${name}`} commits onPress={() => onChange(count + 1)} />
    </View>
  );
}

/**
 * Exported because the listing's skeleton uses the same box and text column, which keeps
 * placeholders and real cards in line.
 */
export const medicineCard = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.cardShadow,
  },
  texts: { flex: 1, justifyContent: "space-between", gap: 4 },
});

/**
 * Both buttons share `control`, so swapping one for the other keeps the row's height of 34 and its
 * least width of 108. The round steps are 28 high, which leaves 3 above and below, the same as the
 * counter's side padding. The automatic left margin of `action` holds the button at the right even
 * when there is no quantity chip, and the chip shrinks before it pushes the button out.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 8 },
  price: { color: ClassicColors.link_color },
  foot: { flexDirection: "row", alignItems: "center", gap: 8 },
  chip: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: ClassicColors.divider_color,
  },
  action: { marginLeft: "auto" },
  control: { minWidth: 108, height: 34, borderRadius: 17 },
  add: { paddingHorizontal: 10, fontSize: 12 },
  counter: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 3,
    backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR,
  },
  step: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: ClassicColors.app_blue,
  },
});
