/*
 * Offers the health zone's topics in a list that narrows as the reader types, and opens the one
 * pressed. All topics are loaded once, and the typed text filters them on the device, so no
 * request goes out per keystroke. The list takes its loading state from that one load and its
 * items from the filter.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { getHealthZooneTopics } from "@/api/healthZone";
import { SearchBox } from "@/components/fields/SearchBox";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { PagedList } from "@/components/lists/PagedList";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { HealthZoneCategory } from "@/model/healthZone";
import { GoBack, NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { logReader } from "../healthZoneEvents";
import { TopicRow } from "./topicParts";

export function SearchTopic(screen: ScreenProps<"SearchTopic">) {
  const [text, setText] = useState("");
  const topics = useLoad(getHealthZooneTopics, []);
  // Finds the text anywhere in a name, whatever the case: "HEA" finds "Heart Health". An empty box
  // matches every topic, since every string includes the empty one. A topic without a name counts
  // as an empty string, so it drops out as soon as something is typed.
  const items = (topics.data?.categories ?? []).filter(({ category_name }) =>
    (category_name ?? "").toLowerCase().includes(text.toLowerCase()),
  );

  // Only the id is handed over, and the detail screen loads the rest itself.
  function open({ category_id, category_name }: HealthZoneCategory) {
    logReader("HEALTH_ZONE_TOPIC_SEARCH", { search_text: category_name });
    NavigateTo(screen, "CategoryDetail", { categoryId: category_id });
  }

  // The filtered items are spread in last, so they sit beside the load's own state. The touchable
  // wraps the whole row, which makes the chevron a mere sign and not a button of its own.
  return (
    <Screen header={<TitleBar title="Explore topics" onBack={() => GoBack(screen)} />}>
      <SearchBox
        value={text}
        onChangeText={setText}
        placeholder="Search for symptoms & topics"
        containerStyle={styles.search}
      />
      <PagedList
        list={{ ...topics, items }}
        refreshable={false}
        keyOf={({ category_id }) => category_id}
        skeleton={
          <Skeleton repeat={7} style={styles.outline}>
            <SkeletonBlock height={44} radius={22} />
          </Skeleton>
        }
        renderItem={(category) => (
          <Touchable onPress={() => open(category)}>
            <TopicRow category={category}>
              <ChevronRight size={18} color={ClassicColors.neutral_Gray} />
            </TopicRow>
          </Touchable>
        )}
      />
    </Screen>
  );
}

/**
 * The outline has the same side padding as the search box's margin, so the placeholders line up
 * with the box.
 */
const styles = StyleSheet.create({ search: { margin: 16 }, outline: { gap: 16, paddingHorizontal: 16 } });
