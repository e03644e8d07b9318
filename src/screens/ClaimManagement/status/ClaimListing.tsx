/*
 * Shows the user's claims page by page, each as a card with its progress, and opens the details of
 * the one pressed. `usePagedList` asks `fetchPage` for pages and holds the collected claims, while
 * `PagedList` draws them with a skeleton and a footer. Coming back to the screen revalidates the
 * list, so a status that changed meanwhile is picked up.
 */
import { View, StyleSheet } from "react-native";

import { getCliamsListing } from "@/api/claims";
import { IC_RADIO_CHECKED } from "@/assets/imageAssets";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { ClaimRecord } from "@/model/claim";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { Picture } from "@foundation/pictures/Picture";
import { Skeleton } from "@foundation/pulse/Skeleton";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { toastClaimFailure } from "../documents/useClaimUploads";
import { ClaimHeading, ClaimInfoCard } from "./claimInfo";

/**
 * The length below which the first page is taken to be the whole list.
 */
const FULL_PAGE = 10;

export function ClaimListing(screen: ScreenProps<"ClaimListing">) {
  const token = useToken();

  // The answer carries no total, so the end is judged from the page length. A first page of 7 ends
  // the list; after a first page of 10, a second page of 3 still asks for a third, and an empty
  // third page ends it.
  async function fetchPage(page: number) {
    const items = await getCliamsListing(page, token);
    return { items, hasMore: items.length >= (page === 1 ? FULL_PAGE : 1) };
  }

  // Claims are told apart by `claim_id`, not by their position, and a failed fetch is reported
  // through the same toast as the uploads.
  const claims = usePagedList(fetchPage, [], { keyOf: ({ claim_id }) => claim_id, onError: toastClaimFailure });
  useOnReturn(claims.revalidate);
  // An error or a running load also leaves the list without further claims for the moment, so both
  // must be ruled out before the footer says that there are no more.
  const hasEnded = !claims.hasMore && !claims.loading && !claims.error;

  return (
    <Screen edges={["bottom"]} backgroundColor={colorScheme.AppBackground}>
      <PagedList
        list={claims}
        onEndReachedThreshold={0.1}
        skeleton={
          <Skeleton repeat={6}>
            <SkeletonBlock height={130} radius={12} style={styles.apart} />
          </Skeleton>
        }
        renderItem={(claim) => (
          <ClaimCard claim={claim} onPress={() => NavigateTo(screen, "ClaimDetails", { claim_id: claim.claim_id })} />
        )}
        footer={
          hasEnded ? (
            <CustomFontTextView variant="note" style={styles.end}>
              No more claims found
            </CustomFontTextView>
          ) : null
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * Each step has an equal share of the width. Its line fills the space from its own icon to the
 * next step, and the last step draws none: three steps give three icons and two lines. The icon is
 * the same for each status, and the step's date is shown just as it was received, while the
 * heading formats its date.
 */
function ClaimCard({ claim, onPress }: { claim: ClaimRecord; onPress: () => void }) {
  // A claim without progress keeps its card, with an empty row of steps.
  const steps = claim.progress ?? [];

  return (
    <ClaimInfoCard onPress={onPress} style={styles.apart}>
      <ClaimHeading type={claim.type_text} date={claim.submitted_at} />
      <CustomFontTextView variant="bodySmall">{claim.note}</CustomFontTextView>
      <View style={styles.steps}>
        {steps.map(({ status_text, date }, index) => (
          <View key={index} style={styles.step}>
            <View style={styles.track}>
              <Picture source={IC_RADIO_CHECKED} size={18} />
              {index < steps.length - 1 && <View style={styles.line} />}
            </View>
            <CustomFontTextView variant="label">{status_text}</CustomFontTextView>
            <CustomFontTextView variant="muted">{date}</CustomFontTextView>
          </View>
        ))}
      </View>
    </ClaimInfoCard>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16 },
  apart: { marginBottom: 12 },
  end: { padding: 8, textAlign: "center" },
  steps: { flexDirection: "row" },
  step: { flex: 1, gap: 2 },
  track: { flexDirection: "row", alignItems: "center", marginBottom: 4 },
  line: { flex: 1, height: 2, backgroundColor: colorScheme.LightPurple },
});
