import { StyleSheet } from "react-native";

import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { FitScreenViewCategories, logScreenView } from "../../shared-core/analytics";
import { NavigationIcons } from "../../shared-core/assets/glyphs";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { showDashboard } from "../../shared-core/navigation/showDashboard";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill, Row } from "../../shared-core/ui/layout";
import type { HealthProvider } from "../model";
import { toastError } from "../requests";
import { Tag } from "../Tag";
import { ConnectedScreen } from "./ConnectedScreen";
import { HealthConnectGuide } from "./HealthConnectGuide";
import { ListItem } from "./ListItem";
import { loadProviders } from "./providers";
import { type ListTexts, SearchableList } from "./SearchableList";
import { useProviderConnection } from "./useProviderConnection";
import { WaitingSheet } from "./WaitingSheet";

const TEXTS: ListTexts = {
  loading: "Loading brands...",
  failure: "Failed to fetch providers",
  empty: (query) => `No brands found for "${query}"`,
};

export function ProviderPicker({ title }: { title: string }) {
  const navigation = useFitNavigation();
  const providers = useLoad(loadProviders, [], { onError: toastError(TEXTS.failure) });
  const { select, sheet, waitingFor, openHelp, closeSheet, healthConnectFlow, isConnected } = useProviderConnection();

  function finish() {
    logScreenView("Fit Home", FitScreenViewCategories.Fit.CONNECTED_FIT_HOME_SCREEN, "Device Connected");
    showDashboard(navigation);
  }

  if (isConnected) return <ConnectedScreen onFinish={finish} />;

  return (
    <>
      <SearchableList
        title={title}
        list={providers}
        texts={TEXTS}
        nameOf={({ name }) => name}
        renderItem={(provider) => (
          <ProviderRow key={provider.id} provider={provider} onPress={() => select(provider)} />
        )}
        footer={<MissingBrandCard onPress={openHelp} />}
      />
      <WaitingSheet isVisible={sheet === "waiting"} name={waitingFor} onClose={closeSheet} />
      <HealthConnectGuide
        isVisible={sheet === "help"}
        busy={healthConnectFlow.busy}
        onHealthConnectPress={healthConnectFlow.run}
        onClose={closeSheet}
      />
    </>
  );
}

function ProviderRow({ provider, onPress }: { provider: HealthProvider; onPress: () => void }) {
  const { name, icon, connected, coming_soon } = provider;
  return (
    <Touchable disabled={coming_soon} onPress={onPress}>
      <ListItem name={name} icon={icon} iconSize={45}>
        {connected ? <Tag tone="gray">Connected</Tag> : null}
        {!connected && coming_soon ? <Tag tone="primary">Coming Soon</Tag> : null}
      </ListItem>
    </Touchable>
  );
}

function MissingBrandCard({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Row gap={12}>
        <Picture source={ImageAssets.ic_health_connect} size={32} />
        <Fill gap={4}>
          <FitText variant="body3Bold">Can't find your brand?</FitText>
          <Caption>Some wearables like Mi, Amazfit, and others connect through Google Health Connect</Caption>
        </Fill>
        <NavigationIcons.rightArrow size={20} color={content.primary.default} />
      </Row>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 20,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: stroke.primary.default,
    backgroundColor: background.primary.light,
  },
});
