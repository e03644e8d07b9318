/*
 * Lays out the insured home from the state of one hook, which loads the plan, cards, specialities
 * and videos. Until there is a home a skeleton stands in; after that each section appears as its
 * own data allows. A single onRefresh serves the pull, both retries, a plan switch and a claimed
 * voucher, so they all end in the same reload. The update dialog lies over everything and gets its
 * content from a separate hook.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { FailureFooter } from "@/components/feedback/FailureFooter";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { PullToRefresh } from "@/components/lists/PullToRefresh";
import { colorScheme } from "@/components/tokens/colorScheme";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useInAppUpdate } from "@/widgets/updates/useInAppUpdate";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useFrozenInView } from "@foundation/screen/useFrozenInView";
import { exitApp } from "@platform/backKey";

import { ABOVE_CARDS, CARD_HEIGHT } from "./banners/bannerStyles";
import { CardCarousel } from "./banners/CardCarousel";
import { HealthzoneCard } from "./healthZone/HealthzoneCard";
import { InsuredHomeSkeleton } from "./InsuredHomeSkeleton";
import { InsureHomeScreenHeader } from "./InsureHomeScreenHeader";
import { GreetingView } from "./plans/GreetingView";
import { OpdBalanceUsage } from "./plans/OpdBalanceUsage";
import { ClaimsSection } from "./services/ClaimsSection";
import { ServicesSection } from "./services/ServicesSection";
import { UpdateAppModal } from "./UpdateAppModal";
import { useInsureHomeState } from "./useInsureHomeState";
import { VersionText } from "./VersionText";

export function InsuredHomeScreen({ navigation }: ScreenProps<"InsuredHomeScreen">) {
  // The two flags differ in use: busy locks the menu and allows the skeleton, while isRefreshing
  // drives the spinner of the pull and of the footer's retry.
  const { home, planError, cards, cardsError, specialities, videos, busy, isRefreshing, onRefresh } =
    useInsureHomeState();
  const { forceUpdate, checkForUpdate } = useInAppUpdate();
  // A home can exist without this data, when the plan failed but the rest came. The cards then
  // still show, while the services stay out. The same value picks the form of a plan error: with
  // data it goes to the footer and the old content stays, without data it takes a card in the
  // page, so the two never show together.
  const data = home?.homescreenData;
  // The plan's error goes before that of the cards when both failed, and the footer's title
  // follows the same order.
  const error = planError ?? cardsError;
  // What comes while the user looks on stands beneath the services.
  const hadCards = useFrozenInView(cards.length > 0, !home);
  // One element for two places, of which hadCards picks one. React would mount the carousel afresh
  // if it moved between them, and an open sheet of free doctors would close, so the choice must
  // not change while the user looks on.
  const carousel = <CardCarousel banners={cards} onClaimCode={onRefresh} />;

  // Logged once per mount; reloads of the home do not count as new views.
  useOnMount(() => AnalyticsService.logScreenView("Landing", "Insurance Home"));

  return (
    <Screen
      header={<InsureHomeScreenHeader menuDisabled={busy} />}
      backgroundColor={colorScheme.AppBackground}
      edges={["top"]}
      footer={
        data &&
        error !== undefined && (
          <FailureFooter
            title={
              planError === undefined
                ? "We couldn’t load your latest activity"
                : "We couldn’t bring your plan up to date"
            }
            error={error}
            onRetry={onRefresh}
            retrying={isRefreshing}
          />
        )
      }
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      >
        <GreetingView data={data} onSwitchSent={onRefresh} />
        {!home && busy && <InsuredHomeSkeleton />}
        {!data && !busy && planError !== undefined && <LoadFailure error={planError} onRetry={onRefresh} />}
        {home && hadCards && <View style={styles.cards}>{carousel}</View>}
        {data && <ServicesSection data={data} specialities={specialities} />}
        {home && !hadCards && carousel}
        <ClaimsSection options={data?.file_claim_options ?? []} />
        {data?.package?.has_cashless_opd ? <OpdBalanceUsage uses={data.opd_balance_usage ?? []} /> : null}
        <HealthzoneCard
          videos={videos}
          onPlay={(item) => NavigateTo({ navigation }, "Vlogs", { item })}
          onButtonPress={() => NavigateTo({ navigation }, "HealthZone")}
        />
        <VersionText />
      </ScrollView>
      <UpdateAppModal forceUpdatePayload={forceUpdate} onUpdate={() => void checkForUpdate(true)} onClose={exitApp} />
    </Screen>
  );
}

/**
 * The minimum equals the least height of a filled carousel: the padding above its row plus the
 * lowest slot.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 35 },
  // The services below stand still when the cards go.
  cards: { minHeight: ABOVE_CARDS + CARD_HEIGHT },
});
