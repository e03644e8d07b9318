/*
 * Chooses what stands in the place of the home cards: the carousel, a skeleton or a compact
 * failure with a retry, depending on the load handed in.
 */
import { LoadFailure } from "@/components/feedback/LoadFailure";
import type { Load } from "@foundation/loading/useLoad";

import { CardsSkeleton } from "../InsuredHomeSkeleton";
import { CardCarousel } from "./CardCarousel";
import type { InsuredCard } from "./insuredCards";

export function HomeCards({ cards, onClaimCode }: { cards: Load<InsuredCard[]>; onClaimCode: () => void }) {
  const { data, error, pending, refresh } = cards;
  // Data is tested before the error, so loaded cards stay up even when an error is set beside
  // them.
  if (data) return <CardCarousel banners={data} onClaimCode={onClaimCode} />;
  if (error === undefined) return <CardsSkeleton />;
  return (
    <LoadFailure
      compact
      title="We couldn’t load your latest activity"
      error={error}
      onRetry={refresh}
      retrying={pending}
    />
  );
}
