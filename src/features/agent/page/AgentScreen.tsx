import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions, useConst } from "@/core/state/hooks";
import { AgentHeaderButtons } from "@/features/agent/header/AgentHeaderButtons";
import { useAssistantIsKnown } from "@/features/agent/useAssistantIsKnown";
import { useCloseOnBack } from "@/features/search/bars/useCloseOnBack";
import { ModularSearchTabbedView } from "@/features/search/screen/ModularSearchTabbedView";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { isPayCorvaneDomain } from "@/navigation/links/hosts";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { distribution } from "@/observability/metrics";
import { type WebPageStatus, webPageMeasures } from "@/observability/screens/renderPass";
import { useInert } from "@/platform/coverage";
import type { LivePageHandle } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { type MessageContextItem, useAgent } from "@/shop/agent/agentContext";
import { AgentPageView } from "./AgentPageView";
import { type AgentTab, AgentTabs } from "./AgentTabs";
import type { AppMessage } from "./messages";
import { createPageChannel } from "./pageChannel";
import { getAgentRequestContextFromMessageContextItems } from "./requestContext";
import { useOpenConversation } from "./useOpenConversation";
import { usePageMessages } from "./usePageMessages";

interface Props {
  route: {
    key: string;
    params?: {
      /** What the user has asked on the page before. */
      query?: string;
      conversationId?: string;
      initialMessageContextItems?: readonly MessageContextItem[];
      /** The store whose page was in front. */
      rezeId?: string;
    };
  };
}

/** Milliseconds in which a page that works has said so. */
const LOAD_TIMEOUT = 20_000;
/** Of the header's buttons with the room above them, until they are measured. */
const HEADER_HEIGHT = 52;
const BELOW_HEADER = 8;
/** The header's buttons with the room around them. */
const BESIDE_TABS = { left: 120, right: 68 };

/** A conversation with the shopping agent, on a page of the app's web site, and a search beside it. */
export function AgentScreen({ route: { key: routeKey, params = {} } }: Props) {
  const { top } = useSafeAreaInsets();
  const { tabBarPaddingAnimationStyle } = useBottomTabBarContext();
  const navigation = useTovoNavigation();
  const { isFocused: isInFront } = useNavigation();
  const isFocused = useIsFocused();
  const { setStopAnswer } = useAgent().actions;
  const [status, setStatus] = useState<WebPageStatus>("loading");
  const [attempt, setAttempt] = useState(0);
  /** The page has led to the payments site, which has no way back. */
  const [isPaying, setPaying] = useState(false);
  const [isStreaming, setStreaming] = useState(false);
  const [isRatingFormOpen, setRatingFormOpen] = useState(false);
  const [isEmpty, setEmpty] = useState(!params.query && !params.conversationId);
  const [headerHeight, setHeaderHeight] = useState(HEADER_HEIGHT);
  const [tab, setTab] = useState<AgentTab>("conversation");
  const [searchTerm, setSearchTerm] = useState<string>();
  const isSearching = tab === "search";
  /** What the user has searched for last, also in the search itself, which begins with it each time that it shows. */
  const searched = useRef("");
  const show = (next: AgentTab) => {
    if (next === "search") setSearchTerm(searched.current);
    setTab(next);
  };
  const noMessages = useSharedValue(1);
  const load = useRef({ startedAt: Date.now(), isReported: false });
  const endedAt = useRef(0);
  const conversation = useOpenConversation({ routeKey, conversationId: params.conversationId });
  const page = useRef<LivePageHandle>(null);
  const channel = useConst(() =>
    createPageChannel((message: AppMessage) => page.current?.post(JSON.stringify(message))),
  );
  useAssistantIsKnown();

  const { hear } = usePageMessages(conversation.id, {
    NAVIGATE_TO_SEARCH({ searchTerm: wanted = "" }) {
      searched.current = wanted;
      show("search");
    },
    READY_TO_POST_MESSAGE() {
      const { id: conversationId } = conversation;
      channel.ready(conversationId ? { type: "OPEN_CONVERSATION", conversationId } : undefined);
      setStatus("ready");
    },
    EMPTY_STATE_VISIBLE: ({ visible = false }) => setEmpty(visible),
    HAS_MESSAGES({ hasMessages }) {
      noMessages.set(withTiming(hasMessages ? 0 : 1, { duration: 300 }));
      if (!hasMessages || load.current.isReported) return;
      load.current.isReported = true;
      distribution("agent_page_loading_time", Date.now() - load.current.startedAt);
    },
    RATING_FORM_VISIBLE: ({ visible = false }) => setRatingFormOpen(visible),
    STREAMING_STATE_CHANGED: (state) => setStreaming(state.isStreaming ?? false),
    SET_CONVERSATION_ID: ({ conversationId }) => conversation.setId(conversationId),
    SET_CONVERSATION_TITLE: ({ conversationTitle }) => conversation.setTitle(conversationTitle),
  });

  const { send } = useActions(() => ({
    async ask(message: string, items: readonly MessageContextItem[] = []) {
      if (isPaying || status === "error") send.retry();
      const conversationId = await conversation.whenKnown();
      const context = getAgentRequestContextFromMessageContextItems(items);
      channel.send({ type: "SEND_MESSAGE", message, context, conversationId });
    },
    askFirst() {
      const { query, rezeId, initialMessageContextItems: items = [] } = params;
      const isAboutStore = items.some(({ type }) => type === "reze");
      const store = rezeId && !isAboutStore ? [{ type: "reze", id: `reze ${rezeId}`, rezeId } as const] : [];
      if (query) void send.ask(query, [...store, ...items]);
    },
    async beginAnew() {
      setTab("conversation");
      if (status === "error") send.retry();
      // There is nothing to leave.
      if (isEmpty || conversation.isBeginning) return;
      if (isStreaming) channel.send({ type: "STOP_ANSWER" });
      const conversationId = await conversation.begin();
      channel.send(
        conversationId ? { type: "OPEN_CONVERSATION", conversationId } : { type: "START_CONVERSATION" },
      );
    },
    /** The page can't say any more that its answer has come. */
    leave() {
      if (isStreaming) produceEventBusEvent("refetch_threads");
    },
    loadStarted() {
      channel.loadStarted();
      setStreaming(false);
      setRatingFormOpen(false);
    },
    fail(reason: string) {
      bugsnag.warn(new Error(`The agent's page is not there: ${reason}`));
      send.loadStarted();
      setStatus("error");
    },
    /** Once the phone was short of memory, as after a while in another app. A page that ends again soon is at fault. */
    end() {
      const hasJustEnded = Date.now() - endedAt.current < LOAD_TIMEOUT;
      endedAt.current = Date.now();
      if (hasJustEnded) send.fail("its process ended");
      else send.retry();
    },
    /** A new view, with the conversation that was open. */
    retry() {
      send.loadStarted();
      setPaying(false);
      setStatus("loading");
      setAttempt((last) => last + 1);
    },
  }));

  useEffect(() => () => send.leave(), [send]);
  // Once for each screen, however often it draws.
  useEffect(() => void send.askFirst(), [send]);
  useEventBusConsumer({
    eventId: "agent_chat_message",
    observer({ message, messageContextItems }) {
      if (!isInFront()) return;
      setTab("conversation");
      void send.ask(message, messageContextItems as MessageContextItem[]);
    },
  });
  useEventBusConsumer({
    eventId: "agent_search_query_update",
    observer({ query }) {
      if (isInFront()) searched.current = query;
    },
  });
  useEffect(() => {
    if (!isStreaming || !isFocused) return;
    setStopAnswer(() => channel.send({ type: "STOP_ANSWER" }));
    return () => setStopAnswer(undefined);
  }, [isStreaming, isFocused, setStopAnswer, channel]);
  useEffect(() => {
    if (status !== "loading") return;
    const timer = setTimeout(() => send.fail("it doesn't answer"), LOAD_TIMEOUT);
    return () => clearTimeout(timer);
  }, [status, send]);
  useCloseOnBack(isPaying, send.retry);
  useCloseOnBack(isSearching, () => setTab("conversation"));

  const contentTop = top + headerHeight + BELOW_HEADER;
  const lineStyle = useAnimatedStyle(() => ({ opacity: 1 - noMessages.get() }));
  const covered = useInert(isSearching);
  return (
    <BaseLayout
      screenName={PageType.Agent}
      renderAfterInteraction={false}
      performanceMeasureProps={webPageMeasures[status]}
    >
      <TabBarContextSetter searchTargetType="agent_search" />
      <ReanimatedBox
        ref={covered}
        flex={1}
        {...hideFromAccessibility(isSearching)}
        style={[{ paddingTop: contentTop }, tabBarPaddingAnimationStyle]}
      >
        <ReanimatedBox height={1} backgroundColor="border" style={lineStyle} />
        {status === "error" ? (
          <QueryErrorView refetch={send.retry} />
        ) : (
          <Box flex={1}>
            <AgentPageView
              key={attempt}
              ref={page}
              onMessage={hear}
              onLoadStart={send.loadStarted}
              onHttpError={(code) => send.fail(`status ${code}`)}
              onError={send.fail}
              onEnd={send.end}
              onAddressChange={(url) => setPaying(isPayCorvaneDomain(url))}
            />
            {(status === "loading" || conversation.isBeginning) && (
              <Box position="absolute" top={0} right={0} bottom={0} left={0} backgroundColor="bg-fill">
                <FullscreenSpinner />
              </Box>
            )}
          </Box>
        )}
      </ReanimatedBox>
      {isSearching && (
        <Box position="absolute" right={0} bottom={0} left={0} backgroundColor="bg-fill" style={{ top: 0 }}>
          <Box flex={1} style={{ marginTop: contentTop }}>
            <ModularSearchTabbedView initialFiltersState={{ query: searchTerm }} />
          </Box>
        </Box>
      )}
      <AgentHeaderButtons
        isRatingModalOpen={isRatingFormOpen && !isSearching}
        handleBackToConversation={isPaying && !isSearching ? send.retry : undefined}
        conversationId={isEmpty ? undefined : conversation.id}
        handleHeaderButtonLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        handleOpenRatingForm={() =>
          navigation.push("Agent.ConversationRating", { conversationId: conversation.id })
        }
        handleCloseRatingForm={() => channel.send({ type: "CLOSE_RATING_FORM" })}
        handleNewThreadPress={() => void send.beginAnew()}
      />
      {searchTerm !== undefined && !isRatingFormOpen && (
        <Box
          position="absolute"
          left={BESIDE_TABS.left}
          right={BESIDE_TABS.right}
          zIndex={1}
          height={headerHeight}
          justifyContent="center"
          paddingTop="space-8"
          pointerEvents="box-none"
          style={{ top }}
        >
          <AgentTabs selected={tab} onSelect={show} />
        </Box>
      )}
    </BaseLayout>
  );
}
