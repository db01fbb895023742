import { useApolloClient } from "@apollo/client/react";
import { useRoute, useScrollToTop } from "@react-navigation/native";
import { useRef, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import type { FeedState } from "@/features/feed/query/feedState";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { UnderStatusBar } from "@/navigation/chrome/UnderStatusBar";
import { refetchAndWait, refetchShown } from "@/network/hooks/refetchShown";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useAuthentication } from "@/network/session/authentication";
import { useIdentityData } from "@/network/session/useIdentityData";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { PortalDestination } from "@/shared/components/portal/PortalDestination";
import type { RecyclingListHandle } from "@/shared/components/recycling-list/types";
import { AccountFeed } from "./AccountFeed";
import { AccountFeedPlaceholder } from "./AccountFeedPlaceholder";
import { AccountLoadingScreen } from "./AccountLoadingScreen";
import { AccountNotificationStack } from "./AccountNotificationStack";
import { GuestUserAccountView } from "./GuestUserAccountView";
import { OrderHistorySection } from "./OrderHistorySection";
import { PaymentCardsSection } from "./PaymentCardsSection";
import { PhoneVerificationSection } from "./PhoneVerificationSection";
import { ProfileHeader } from "./ProfileHeader";
import { SectionNotLoaded } from "./SectionNotLoaded";
import { UserHeaderSection } from "./UserHeaderSection";
import { useNoticesAbove } from "./useNoticesAbove";

/** Who the user is. There is no page without. */
const IDENTITY = ["AccountsAvatar", "CurrentUser"];
/** What its parts show. The feed renews itself. */
const PARTS = [
  "AgentConversations",
  "OrderHistory",
  "PayPaymentCards",
  "PayUserStatus",
  "ProductListQuery",
  "ShopsFollowed",
];
/** More sections than the feed has: it stands in the midst of the page, and can't go on by scrolling. */
const SECTIONS = 10;

/** The Account tab: who the user is, what they keep, bought and pay with. */
export function AccountScreen() {
  const client = useApolloClient();
  const { accounts, isGuestUser } = useAuthentication();
  const { error: accountsError } = useIdentityData();
  const { currentUser, error } = useIdentityWithAvatar({ fetchPolicy: "cache-and-network" });
  const isKnown = !!currentUser && accounts.value !== undefined;
  const failure = isKnown ? undefined : (error ?? accountsError);
  const notices = useNoticesAbove(isKnown);
  const isShown = isKnown && notices.areReady;
  const measured = usePerformanceMeasureProps({ interactiveData: isShown, error: failure });
  const feed = useFeedQuery({ id: "account", initialPageSize: SECTIONS });

  const [isRefreshing, setRefreshing] = useState(false);
  const { send } = useActions(() => ({
    async refresh() {
      setRefreshing(true);
      await Promise.all([
        refetchAndWait(client, ...IDENTITY, ...PARTS).catch(showQueryError),
        feed.queryActions.refetch(),
      ]);
      setRefreshing(false);
    },
  }));
  // A guest who signs in has other orders, cards and lists.
  useOnValueChange(isGuestUser.value, (isGuest) => {
    if (isGuest) return;
    refetchShown(client, ...IDENTITY, ...PARTS);
    void feed.queryActions.renew();
  });

  const list = useRef<RecyclingListHandle>(null);
  useScrollToTop(list);
  const { key } = useRoute();

  return (
    <UnderStatusBar>
      {/* A list without rows: it can be pulled down, in browsers too. */}
      <PagedListScreen
        ref={list}
        screenName={PageType.AccountProfile}
        // The skeleton comes at once.
        renderAfterInteraction={false}
        performanceMeasureProps={measured}
        data={none}
        renderItem={() => null}
        loading={!isShown && !failure}
        LoadingComponent={AccountLoadingScreen}
        ListHeaderComponent={
          <Box paddingHorizontal="screen-margin">
            <ProfileHeader />
            {isKnown && <AccountPage isGuest={isGuestUser.value} notices={notices} feed={feed} />}
          </Box>
        }
        ListEmptyComponent={
          failure ? <QueryErrorView refetch={() => refetchShown(client, ...IDENTITY)} /> : undefined
        }
        onRefresh={send.refresh}
        refreshing={isRefreshing}
      />
      <PortalDestination name={key} />
    </UnderStatusBar>
  );
}

const none: never[] = [];

function FeedPart({ loading, error, sections, feed, feedId, queryActions }: FeedState) {
  if (loading.value) return <AccountFeedPlaceholder />;
  if (error.value && !feed.value) return <SectionNotLoaded refetch={queryActions.refetch} />;
  return <AccountFeed sections={sections} feedId={feedId} />;
}

interface PageProps {
  isGuest: boolean;
  notices: ReturnType<typeof useNoticesAbove>;
  feed: FeedState;
}

/** Each part loads, fails and hides by itself. */
const AccountPage = ({ isGuest, notices, feed }: PageProps) => (
  <>
    <AccountNotificationStack notification={notices.notification} />
    <VStack marginTop="space-16" gap="space-36">
      {isGuest && <GuestUserAccountView />}
      {notices.mustConfirmPhone && <PhoneVerificationSection />}
      <UserHeaderSection />
      <OrderHistorySection />
      <FeedPart {...feed} />
      {!isGuest && <PaymentCardsSection />}
    </VStack>
  </>
);
