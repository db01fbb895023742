import { useState } from "react";
import { StyleSheet } from "react-native";
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { ScreenStateContext } from "@/features/search/screenState";
import { defaultFilters, SearchMode } from "@/features/search/searchModes";
import { LoweredContent, useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import {
  PAGE_CONTEXT_TYPES_WITH_SCRIM_BEHAVIOUR,
  TYPEAHEAD_CONTENT_Z_INDEX,
  TYPEAHEAD_INPUT_SCRIM_Z_INDEX,
} from "@/navigation/tabs/constants";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { useKeyboardOffset } from "@/shared/components/keyboard/useKeyboardOffset";
import { HStack } from "@/shared/components/layout/Stack";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { DynamicInputContextualScope } from "./DynamicInputContextualScope";
import { DynamicTypeaheadContent } from "./DynamicTypeaheadContent";
import { DynamicTypeaheadHeaderButtons } from "./DynamicTypeaheadHeaderButtons";
import { DynamicTypeaheadInput } from "./DynamicTypeaheadInput";
import type { FrontScreen } from "./frontScreen";
import { MessageContextPreview } from "./MessageContextPreview";
import { AgentStopButton } from "./StopButton";
import { type Searched, useSearched } from "./useSearched";
import { useSubmit } from "./useSubmit";

interface Props {
  front: FrontScreen;
  /** False while it fades out. */
  isOpen: boolean;
  /** From 0 (hidden) to 1. */
  showing: SharedValue<number>;
  onClose: () => void;
}

/** The search over the page in front: the input, and what helps while the user types. */
export function DynamicTypeahead(props: Props) {
  const searched = useSearched(props.isOpen);
  const isAmongOffers = searched.target === "offers_search";
  return (
    <ScreenStateContext value={isAmongOffers ? amongOffers : amongAll}>
      <Typeahead {...props} searched={searched} initialFiltersState={isAmongOffers ? offers : undefined} />
    </ScreenStateContext>
  );
}

const offers = defaultFilters(SearchMode.TovoCashOffers);
const amongOffers = { currentScreenState: { searchMode: SearchMode.TovoCashOffers } };
const amongAll = {};

const HEADER_MARGIN = 8;
/** The round buttons with their margins. */
const HEADER_HEIGHT = 60;

function Typeahead({
  front,
  showing,
  onClose,
  searched,
  initialFiltersState,
}: Props & { searched: Searched; initialFiltersState: typeof offers | undefined }) {
  const { top } = useSafeAreaInsets();
  const { tabBarHeight, typeaheadInputHeight } = useBottomTabBarContext();
  // Never less than before: lists needn't follow the input while the keyboard moves it.
  const [coveredHeight, setCoveredHeight] = useState(tabBarHeight);
  const measureInput = (height: number) => {
    typeaheadInputHeight.set(height);
    setCoveredHeight((former) => Math.max(former, height));
  };
  const { pageSearchContext } = useCurrentPageData();
  const { target, rezeContextItem, pageContextItem } = searched;
  const isNativeAgentEnabled = useNativeAgent();
  const navigation = useTovoNavigation();
  const { submit, search } = useSubmit({ front, initialFiltersState });
  const [query, setQuery] = useState(pageSearchContext.peek()?.query ?? "");
  const closeAnd = (go: (text: string) => void) => (text: string) => {
    const wanted = text.trim();
    if (!wanted) return;
    onClose();
    go(wanted);
  };
  const submitTyped = () => closeAnd(submit)(query);

  const keyboardOffset = useKeyboardOffset();
  const fade = useAnimatedStyle(() => ({ opacity: showing.get() }), [showing]);
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: -keyboardOffset.get() }), [keyboardOffset]);
  const leavesPage =
    target === "agent_search" ||
    (isNativeAgentEnabled &&
      target !== undefined &&
      PAGE_CONTEXT_TYPES_WITH_SCRIM_BEHAVIOUR.includes(target));

  return (
    <>
      {leavesPage ? (
        <ReanimatedBox
          backgroundColor="bg-overlay-fixed-dark-40"
          zIndex={TYPEAHEAD_INPUT_SCRIM_Z_INDEX}
          style={[StyleSheet.absoluteFill, fade]}
        >
          <Touchable
            feedback="none"
            accessibilityLabel={t("ContextualSearchTabBar.CloseSearch")}
            onPress={onClose}
            style={styles.filling}
          />
        </ReanimatedBox>
      ) : (
        <ReanimatedBox
          backgroundColor="bg-fill"
          zIndex={TYPEAHEAD_CONTENT_Z_INDEX}
          style={[StyleSheet.absoluteFill, { paddingTop: top + HEADER_HEIGHT }, fade, aboveKeyboard]}
        >
          {/* The input is higher than the tab bar that lists end above. */}
          <LoweredContent by={coveredHeight - tabBarHeight}>
            <DynamicTypeaheadContent
              rezeId={rezeContextItem?.rezeId}
              isAmongOrders={!!pageContextItem}
              searchQuery={query}
              initialFiltersState={initialFiltersState}
              onSearch={closeAnd(search)}
              onDone={onClose}
            />
          </LoweredContent>
          <DynamicTypeaheadHeaderButtons
            topInsets={top + HEADER_MARGIN}
            searched={searched}
            onClosePress={onClose}
            onThreadsPress={() => {
              onClose();
              navigation.navigate("Threads.Index");
            }}
          />
        </ReanimatedBox>
      )}
      <DynamicTypeaheadInput showing={showing} onHeightChange={measureInput}>
        <DynamicInputContextualScope {...searched} />
        <MessageContextPreview items={searched.messageContextItems} />
        <HStack alignItems="center" gap="space-8">
          <Box flex={1}>
            <SearchInput
              autoFocus
              value={query}
              onChangeText={setQuery}
              onSubmitEditing={submitTyped}
              placeholder={searched.placeholder}
            />
          </Box>
          <AgentStopButton />
          {!!query.trim() && (
            <IconButton
              name="arrow-up"
              accessibilityLabel={t("ContextualSearchTabBar.Submit")}
              onPress={submitTyped}
            />
          )}
        </HStack>
      </DynamicTypeaheadInput>
    </>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
