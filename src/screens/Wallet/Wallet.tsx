/*
 * Lists the wallet's transactions page by page under the current balance. Each page also brings
 * the balance of that moment, which serves both for display and as a sign that the list has
 * shifted: when a later page disagrees with the first, the list is loaded again. A push or a
 * return to the screen starts a reload as well. The first load, an empty history and failures are
 * left to `PagedList`.
 */
import { useEffect, useState } from "react";
import { View, StyleSheet } from "react-native";

import { performRequestToFetchWalletTransactionHistory } from "@/api/account";
import { NO_PAYMENT_METHODS } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { toastFailure } from "@/components/feedback/toastFailure";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { PagedList } from "@/components/lists/PagedList";
import { ListingContentLoader } from "@/components/skeletons/ListingContentLoader";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { readAmount } from "@/model/amount";
import type { WalletTransaction } from "@/model/wallet";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { formatOrEmpty, readDate } from "@/services/dates/readDate";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { useUser } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useOnReturn } from "@foundation/screen/useOnReturn";

const { white: WHITE } = Colors.content.additional;

function useWalletHistory(params: object) {
  const user = useUser();
  // The balance from the latest page to succeed, while `history.meta` holds the one that belongs
  // to the first page.
  const [balance, setBalance] = useState<number>();

  async function fetchPage(page: number) {
    const { response } = await performRequestToFetchWalletTransactionHistory(user, page);
    // A response without a history counts as an empty page, which also ends the paging.
    const items = response.transaction_history ?? [];
    const current = readAmount(response.current_balance);
    storeWalletBalance(current, user.token);
    // No total is used, so an empty page is what marks the end; the last page with rows is
    // followed by one more request.
    return { items, hasMore: items.length > 0, meta: current };
  }

  // `reportFailure` is declared further down and can be passed here because function declarations
  // are hoisted. As a `const` it would throw at this point.
  const history = usePagedList(fetchPage, [], {
    onSuccess: ({ meta }) => setBalance(meta),
    onError: reportFailure,
  });
  // A push about the wallet may find it open.
  useOnReturn(history.revalidate, params);

  const { revalidate } = history;
  // With 1,710 on the first page and a refund of 500 before the second, the balance becomes 2,210
  // and the two differ. The reload brings a first page with 2,210, they agree again, and the
  // effect comes to rest. Before any load both are undefined, which counts as no change.
  const hasChanged = balance !== history.meta;
  useEffect(() => {
    // Money has moved since the first page, so a later one repeats a row.
    if (hasChanged) revalidate(true);
  }, [hasChanged, revalidate]);

  /** The list tells of other failures itself, and a toast would cover its "Try again". */
  function reportFailure(failure: unknown): void {
    // Only a failed refresh needs the toast, since the rows stay up and hide that anything went
    // wrong.
    if (history.refreshing) toastFailure(failure);
  }

  return { history, balance };
}

export function Wallet(screen: ScreenProps<"WalletScreen">) {
  const { history, balance } = useWalletHistory(screen.route.params);
  // Also decides on the heading and the footer, which would make no sense over an empty history.
  const hasRows = history.items.length > 0;

  // Compares with undefined because a balance of 0 is a real one and must be shown. During the
  // first load the header is held back, so the skeleton stands alone.
  const header = (balance !== undefined || hasRows) && !history.loading && (
    <>
      <View style={styles.balance}>
        <AppText color={WHITE}>Current Balance</AppText>
        <AppText variant="h1Bold" color={WHITE}>
          {pkrCommaSeparatedCurrency(balance)}
        </AppText>
      </View>
      {hasRows && (
        <AppText role="heading" variant="body2Bold" style={styles.heading}>
          Transaction History
        </AppText>
      )}
    </>
  );

  return (
    <Screen header={<TitleBar title="Wallet" onBack={() => GoBack(screen)} />}>
      <PagedList
        list={history}
        header={header || null}
        skeleton={<ListingContentLoader type="Wallet" />}
        renderItem={(transaction) => <TransactionRow {...transaction} />}
        onEndReachedThreshold={0.7}
        empty={
          <>
            <NoResultFoundComponent img={NO_PAYMENT_METHODS} size={125} text="No History Found" />
            <Button look="secondary" size="large" onPress={() => GoBack(screen)} style={styles.goBack}>
              Go back
            </Button>
          </>
        }
        footer={
          hasRows ? (
            <AppText variant="captionRegular" color={Colors.content.gray.secondary} align="center" style={styles.apart}>
              Your wallet balance is only usable in heliva platform
            </AppText>
          ) : null
        }
      />
    </Screen>
  );
}

function TransactionRow({ transaction_type, wallet_type, date, transaction_ammount }: WalletTransaction) {
  // The sign comes from the type and not from the amount: 200 shows as "- Rs. 200" for "USE" and
  // as "+ Rs. 200" for every other type.
  const isDebit = transaction_type === "USE";
  const color = isDebit ? Colors.content.danger.emphasis : Colors.content.info.emphasis;

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <AppText variant="body3Medium" color={color} numberOfLines={1}>
          {wallet_type}
        </AppText>
        <AppText variant="captionRegular" color={Colors.content.gray.secondary}>
          {formatOrEmpty(readDate(date), "DD MMM YYYY")}
        </AppText>
      </View>
      <AppText
        variant="body3Bold"
        color={color}
      >{`${isDebit ? "-" : "+"} ${pkrCommaSeparatedCurrency(transaction_ammount)}`}</AppText>
    </View>
  );
}

/**
 * `texts` takes the width that the amount leaves, so a long `wallet_type` is cut to its one line
 * and the amount stays whole.
 */
const styles = StyleSheet.create({
  balance: {
    justifyContent: "center",
    gap: 4,
    minHeight: 76,
    marginHorizontal: 16,
    marginTop: 13,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Colors.background.accent.emphasis,
  },
  heading: {
    margin: 16,
    marginTop: 24,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: Colors.stroke.gray.disable,
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 54,
    marginHorizontal: 16,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
  },
  texts: { flex: 1, gap: 2 },
  apart: { margin: 16 },
  goBack: { marginHorizontal: 10, marginVertical: 16, borderRadius: 4 },
});
