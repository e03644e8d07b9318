/*
 * Shows the chosen mobile network as a button and opens a menu with one row for each entry of
 * `NETWORKPROVIDERLIST`. The choice belongs to the caller: a pressed row is reported and the menu
 * closes, and the button changes when a new `provider` comes in. `useMenu` ties the button to the
 * layer and takes the function that places it.
 */
import { StyleSheet } from "react-native";

import { IC_DOWN_ARROW } from "@/assets/imageAssets";
import { NETWORKPROVIDERLIST, type NetworkProvider } from "@/services/people/networkProviders";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { Menu, useMenu } from "../options/Menu";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { windowHeight } from "../tokens/windowMetrics";

export type NetworkMenuProps = {
  provider?: NetworkProvider | null;
  /**
   * `position` is the index in `NETWORKPROVIDERLIST`. Pressing the current network again is
   * reported too.
   */
  onChangeProvider?: (provider: NetworkProvider, position: number) => void;
};

/**
 * The rows give the menu its width, as its own style sets none, and the button shares their
 * height.
 */
const ROW = { width: 117, height: 34 };
/**
 * Counted from the top of the button, which is 34 high, so the menu starts 6 below its lower edge.
 */
const DROP = 40;
/**
 * Needed before the menu is drawn, to place it. Five networks, for example, would make 5 * 34 =
 * 170.
 */
const MENU_HEIGHT = ROW.height * NETWORKPROVIDERLIST.length;

/** The mobile network at the end of a phone field, and the menu that drops from it. */
export function NetworkMenu({ provider, onChangeProvider }: NetworkMenuProps) {
  // Lines up the right edges: a button at 250 with a width of 100 puts the menu at 250 + 100 - 117
  // = 233. The limit on `top` moves the menu up near the bottom of the window, over the button if
  // need be, so that its last row stays in view.
  const { button, open, layer } = useMenu(({ left, top, width }) => ({
    top: Math.min(top + DROP, windowHeight - MENU_HEIGHT),
    left: left + width - ROW.width,
  }));

  function choose(network: NetworkProvider, position: number) {
    onChangeProvider?.(network, position);
    layer.close();
  }

  return (
    <>
      <Touchable
        ref={button}
        label={provider ? `Mobile network, ${provider.value}` : "Mobile network"}
        aria-expanded={layer.isOpen}
        onPress={open}
        style={styles.button}
      >
        {provider && (
          <>
            <Network network={provider} />
            <Picture source={IC_DOWN_ARROW} style={styles.arrow} />
          </>
        )}
      </Touchable>
      <Menu layer={layer} label="Mobile network" animationType="none" style={styles.menu}>
        {NETWORKPROVIDERLIST.map((network, position) => (
          <Touchable
            key={network.key}
            role="menuitem"
            exactTouchArea
            onPress={() => choose(network, position)}
            style={styles.row}
          >
            <Network network={network} />
          </Touchable>
        ))}
      </Menu>
    </>
  );
}

/**
 * Returns a fragment, so the icon and name become direct children of the button or menu row and
 * are laid out by its flex row.
 */
function Network({ network }: { network: NetworkProvider }) {
  return (
    <>
      <Picture source={network.icon} style={styles.icon} />
      <CustomFontTextView>{network.value}</CustomFontTextView>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    height: ROW.height,
    margin: 3,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: ClassicColors.white,
  },
  arrow: { width: 10, height: 6, marginLeft: 10 },
  menu: {
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    borderColor: ClassicColors.search_box_gray_outline_color,
    backgroundColor: ClassicColors.white,
  },
  row: { ...ROW, flexDirection: "row", alignItems: "center", paddingHorizontal: 12 },
  icon: { width: 25, height: 20, marginRight: 8 },
});
