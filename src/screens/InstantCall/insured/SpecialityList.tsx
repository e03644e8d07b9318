/*
 * Feeds the online doctors' listing to a paged list and draws a banner over the top of it. The two
 * are tied by a pair of values: the list writes its scroll offset to scrollY, which the banner
 * reads, and the banner reports its height, which sets where the list starts.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { PagedList } from "@/components/lists/PagedList";
import type { InstantSpeciality } from "@/model/instantCall";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { BANNER_HEIGHT, OnlineDoctorsBanner } from "../waitingRoom/OnlineDoctorsBanner";
import type { OnlineDoctors } from "../waitingRoom/useOnlineDoctors";
import { DoctorCard, InstantDoctorCardSkeleton } from "./DoctorCard";
import { DoctorEmptyCard } from "./DoctorEmptyCard";

type Props = { doctors: OnlineDoctors; onCall: (speciality: InstantSpeciality) => void };

/** The specialities that can be called, under a banner that shrinks as they scroll. */
export function SpecialityList({ doctors: { data, loading, error, reload, refresh, refreshing }, onCall }: Props) {
  const scrollY = useSharedValue(0);
  // The constant serves until the banner is measured. A measured height of 180 would give a top
  // padding of 188, so the first card starts 8 below the banner.
  const [bannerHeight, setBannerHeight] = useState(BANNER_HEIGHT);
  // A shared value carries the offset to the banner without rendering this component again on each
  // scroll event.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  // The skeleton is asked for only while there are no rows, so loading again keeps the cards in
  // place. The banner comes after the list in order to be drawn above it.
  return (
    <>
      <PagedList
        list={{ error, reload, refresh, refreshing, items: data?.list ?? [], loading: loading && !data?.list?.length }}
        keyOf={({ specialization_id }) => specialization_id}
        renderItem={(info) => <DoctorCard info={info} onCall={() => onCall(info)} />}
        skeleton={
          <Skeleton repeat={2}>
            <InstantDoctorCardSkeleton />
          </Skeleton>
        }
        empty={<DoctorEmptyCard />}
        refreshOffset={bannerHeight}
        onScroll={onScroll}
        contentContainerStyle={[styles.list, { paddingTop: bannerHeight + 8 }]}
      />
      <OnlineDoctorsBanner doctors={data} scrollY={scrollY} onMeasured={setBannerHeight} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16 },
});
