/*
 * Lists topics in a sheet with a follow button on each row, and leaves the actual following to its
 * parent. The only state kept here is the id pressed last, which shows which row a running save
 * belongs to.
 */
import { useState } from "react";

import { Sheet } from "@/components/sheets/Sheet";
import { isSameId } from "@/model/flags";
import type { HealthZoneCategory } from "@/model/healthZone";

import { FollowButton, TopicRow } from "../topics/topicParts";

type Props = {
  visible: boolean;
  data: HealthZoneCategory[];
  loading: boolean;
  onFollow: (category: HealthZoneCategory, index: number) => void;
  onClose: () => void;
};

export function TopicListing({ visible, data, loading, onFollow, onClose }: Props) {
  // Undefined until the first press. The parent's loading flag disables the buttons of all rows,
  // but only the row with this id shows itself as loading.
  const [lastPressed, setLastPressed] = useState<HealthZoneCategory["category_id"]>();

  function follow(category: HealthZoneCategory, index: number) {
    setLastPressed(category.category_id);
    // The index is the row's position in data, so data must reach the sheet in the order the
    // parent looks it up by.
    onFollow(category, index);
  }

  return (
    <Sheet visible={visible} title="" label="Topics" height="78%" scrollable onClose={onClose}>
      {data.map((category, index) => (
        <TopicRow key={category.category_id} category={category}>
          <FollowButton
            name={category.category_name}
            followed={category.selected}
            disabled={loading}
            loading={loading && isSameId(category.category_id, lastPressed)}
            onPress={() => follow(category, index)}
          />
        </TopicRow>
      ))}
    </Sheet>
  );
}
