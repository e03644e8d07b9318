import { type ReactElement, type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Centered } from "../../shared-core/ui/Centered";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitInput } from "../../shared-core/ui/FitInput";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";

export interface ListTexts {
  loading: string;
  failure: string;
  empty: (query: string) => string;
}

type Props<Item> = {
  title: string;
  list: { data?: Item[]; error?: unknown; loading: boolean; reload: () => void };
  texts: ListTexts;
  nameOf: (item: Item) => string | null | undefined;
  renderItem: (item: Item) => ReactElement;
  footer?: ReactNode;
};

/** A screen of rows under a search box, which filters them on the phone. */
export function SearchableList<Item>({ title, list, texts, nameOf, renderItem, footer }: Props<Item>) {
  const navigation = useFitNavigation();
  const [query, setQuery] = useState("");
  const rows = list.data?.filter((item) => (nameOf(item) ?? "").toLowerCase().includes(query.toLowerCase()));

  return (
    <FitScreen>
      <FitHeader ruled title={title} onBack={navigation.goBack} />
      <ScrollBody gap={0}>
        <Row style={styles.search}>
          <ImageAssets.ic_search size={18} color={content.gray.secondary} />
          <FitInput
            placeholder="Search"
            autoCorrect={false}
            value={query}
            onChangeText={setQuery}
            style={styles.input}
          />
        </Row>
        {rows?.map(renderItem)}
        {rows?.length === 0 && (
          <Centered>
            <Caption variant="body2Regular" align="center">
              {texts.empty(query)}
            </Caption>
          </Centered>
        )}
        {list.loading && (
          <Centered>
            <Spinner size="large" />
            <Caption variant="body2Regular">{texts.loading}</Caption>
          </Centered>
        )}
        {!list.loading && !rows && <FitLoadFailure error={list.error} message={texts.failure} onRetry={list.reload} />}
        {!list.loading && footer}
      </ScrollBody>
    </FitScreen>
  );
}

const styles = StyleSheet.create({
  search: {
    marginBottom: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: stroke.gray.light,
    backgroundColor: background.gray.secondary,
  },
  input: { flex: 1, height: 44 },
});
