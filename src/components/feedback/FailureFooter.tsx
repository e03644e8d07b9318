import { StyleSheet } from "react-native";

import { FooterBar } from "../layout/FooterBar";
import { LoadFailure } from "./LoadFailure";

type Props = { title: string; error: unknown; onRetry: () => void; retrying: boolean };

/** At the foot of a screen that keeps what it shows, although it could not be brought up to date. */
export const FailureFooter = (failure: Props) => (
  <FooterBar>
    <LoadFailure compact {...failure} style={styles.failure} />
  </FooterBar>
);

const styles = StyleSheet.create({ failure: { padding: 0 } });
