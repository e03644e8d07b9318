/*
 * Outlines that hold the place of orders while they load: three short cards for the listing, one
 * taller card for the details.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { orderStyles } from "./orderStyles";

/**
 * `bars` counts pairs of blocks, so 2 draws four of them above a fixed row of three tiles. Index
 * keys are enough, as the blocks keep their order.
 */
function OrderOutline({ bars }: { bars: number }) {
  return (
    <View style={orderStyles.card}>
      {Array.from({ length: bars }, (_, index) => (
        <Fragment key={index}>
          <SkeletonBlock height={30} radius={8} />
          <SkeletonBlock width="60%" height={16} />
        </Fragment>
      ))}
      <View style={orderStyles.row}>
        {[0, 1, 2].map((tile) => (
          <SkeletonBlock key={tile} width={92} height={83} radius={8} />
        ))}
      </View>
    </View>
  );
}

export function OrderListingSkeletorn() {
  return (
    <Skeleton repeat={3} style={styles.cards}>
      <OrderOutline bars={2} />
    </Skeleton>
  );
}

export function OrderDetailSkeleton() {
  return (
    <Skeleton>
      <OrderOutline bars={4} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({ cards: { gap: 24 } });
