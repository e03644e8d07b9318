import { Sheet } from "@/components/sheets/Sheet";
import type { HealthZoneCategory } from "@/model/healthZone";

import { FollowButton, TopicRow } from "../topics/topicParts";

type Props = {
  visible: boolean;
  data: HealthZoneCategory[];
  onFollow: (category: HealthZoneCategory, index: number) => void;
  onClose: () => void;
};

export function TopicListing({ visible, data, onFollow, onClose }: Props) {
  return (
    <Sheet visible={visible} title="" label="Topics" height="78%" scrollable onClose={onClose}>
      {data.map((category, index) => (
        <TopicRow key={category.category_id} category={category}>
          <FollowButton
            name={category.category_name}
            followed={category.selected}
            onPress={() => onFollow(category, index)}
          />
        </TopicRow>
      ))}
    </Sheet>
  );
}
