/*
 * Renders a promotional offer over a full-size background picture, with an optional discount box
 * and an optional button. The button's link is not simply opened: markers within it select a
 * screen of the app, the free doctors callback or an outside address. The selected city is put
 * into links that ask for it. The offer's colour is shared by the discount box and the button.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { MarketingItem } from "@/model/homeCards";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useSelectedLocation } from "@/state/hooks";
import { Picture } from "@foundation/pictures/Picture";
import { openLink } from "@platform/links";

import { BannerButton } from "./BannerButton";
import { bannerStyles } from "./bannerStyles";

/**
 * The empty catch drops a failed opening, so a link that can't be opened causes no unhandled
 * rejection and the user stays on the banner.
 */
const openOutside = (link: string) => void openLink(link).catch(() => undefined);

export function MarkettingBanner({
  offer,
  onShowFreeDoctors,
}: {
  offer: MarketingItem;
  onShowFreeDoctors: () => void;
}) {
  const screen = { navigation: useNavigation() };
  const city = useSelectedLocation().name;
  const { background, title, description, discount, cta_text, cta_link: link } = offer;
  // With || any falsy colour falls back to the app's blue, not just a missing one.
  const color = offer.cta_color || colorScheme.AppBlue;
  // The discount box takes height from the texts, so title and description get one line each
  // beside it and up to five each without it.
  const lines = discount ? 1 : 5;

  function follow() {
    // An offer may have a button text but no link; a press then does nothing.
    if (!link) return;
    // The first marker found wins, so a link with both "search" and "{CITY}" opens the search
    // screen. The city is supplied through a function because replace would otherwise interpret
    // "$" sequences in a plain string. It fills the first "{CITY}" alone.
    if (link.includes("search")) NavigateTo(screen, "SearchScreen");
    else if (link.includes("{CITY}")) openOutside(link.replace("{CITY}", () => city));
    else if (link.includes("SHOW_FREE_DOCTORS")) onShowFreeDoctors();
    else if (link.includes("/auth")) NavigateTo(screen, "Auth", { goSomeWhere: "HomeScreen" });
    else openOutside(link);
  }

  return (
    <View style={[bannerStyles.card, styles.card]}>
      <Picture source={background} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.texts}>
        {Boolean(discount) && (
          <View style={[styles.discountBox, { borderColor: color }]}>
            <CustomFontTextView numberOfLines={1} adjustsFontSizeToFit style={[styles.discount, { color }]}>
              {discount}
            </CustomFontTextView>
          </View>
        )}
        <CustomFontTextView numberOfLines={lines} style={styles.title}>
          {title}
        </CustomFontTextView>
        <CustomFontTextView numberOfLines={lines} variant="caption">
          {description}
        </CustomFontTextView>
      </View>
      {Boolean(cta_text) && <BannerButton title={cta_text} color={color} onPress={follow} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: "flex-start", padding: 16 },
  texts: { alignItems: "flex-start", gap: 4, width: "62%" },
  discountBox: {
    maxWidth: "100%",
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
  },
  discount: { ...commonStyles.BoldStyle, fontSize: 24 },
  title: { ...commonStyles.semiBoldStyle, fontSize: 18, color: colorScheme.AppBlue },
});
