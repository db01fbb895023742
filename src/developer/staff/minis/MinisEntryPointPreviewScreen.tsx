import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import type { EntryPoint } from "@/features/mini-entry-points/context";
import { EntryPointContent } from "@/features/mini-entry-points/EntryPointContent";
import { EntryPointProvider } from "@/features/mini-entry-points/EntryPointProvider";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { showQueryError } from "@/network/hooks/showQueryError";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { Text } from "@/shared/components/text/Text";
import { StaffScreen } from "../StaffScreen";
import { StaffEntryPointPreviewDocument } from "./entryPoints.generated";

/** What the home feed would offer of minis beside some products. */
export const MinisEntryPointPreviewScreen = () => (
  <StaffScreen title="Entry point preview">
    <Preview />
  </StaffScreen>
);

/** Whole numbers between commas; anything else is left out. */
const productIdsIn = (text: string) =>
  text
    .split(",")
    .map((piece) => Number.parseInt(piece.trim(), 10))
    .filter((id) => !Number.isNaN(id));

function Preview() {
  const client = useApolloClient();
  const { tabBarHeight } = useBottomTabBarContext();
  const [text, setText] = useState("");
  const [entryPoints, setEntryPoints] = useState<readonly EntryPoint[]>([]);
  const [message, setMessage] = useState("");
  const [isSearching, setSearching] = useState(false);
  const searches = useRef(0);

  const search = async () => {
    searches.current += 1;
    const thisSearch = searches.current;
    const isLatest = () => searches.current === thisSearch;
    setMessage("");
    setSearching(true);
    try {
      const { data } = await client.query({
        query: StaffEntryPointPreviewDocument,
        variables: { productIds: productIdsIn(text) },
        fetchPolicy: "network-only",
      });
      const found = data?.minisPreviewEntryPoints?.nodes;
      if (!found || !isLatest()) return;
      setEntryPoints(found);
      if (found.length === 0) setMessage("No results found for the given product ID(s).");
    } catch (error) {
      console.error("Error fetching data:", error);
      showQueryError(error);
      if (isLatest()) setMessage("An error occurred while searching. Please try again.");
    } finally {
      if (isLatest()) setSearching(false);
    }
  };

  return (
    <VirtualizedTrackingProvider>
      <RecyclingList
        data={message ? [] : entryPoints}
        keyExtractor={(entryPoint, index) => `${entryPoint.__typename}-${index}`}
        estimatedItemSize={300}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: tabBarHeight }}
        ListHeaderComponent={
          <ContentMarginContainer>
            <VStack gap="space-16" paddingVertical="space-16">
              <Text variant="bodySmall">
                Preview Home Feed Entry Points by entering a product id in the and pressing the search button.
                The entry point may not look exactly exactly how it will in the home feed, but clicking on it
                should open your Mini as if coming from the home feed.
              </Text>
              <Box flexDirection="row" alignItems="center" gap="space-8">
                <Box flex={1}>
                  <TextField
                    label="Input product ID here (just the number)"
                    autoCorrect={false}
                    autoCapitalize="none"
                    returnKeyType="search"
                    value={text}
                    onChangeText={setText}
                    onSubmitEditing={() => void search()}
                  />
                </Box>
                <IconButton
                  name="search"
                  size="l"
                  color="text-fixed-light"
                  accessibilityLabel="Search"
                  loading={isSearching}
                  onPress={() => void search()}
                />
              </Box>
              {!!message && (
                <Text variant="bodySmall" color="text-critical" accessibilityLiveRegion="polite">
                  {message}
                </Text>
              )}
            </VStack>
          </ContentMarginContainer>
        }
        renderItem={({ item }) => <PreviewRow entryPoint={item} />}
      />
    </VirtualizedTrackingProvider>
  );
}

function PreviewRow({ entryPoint }: { entryPoint: EntryPoint }) {
  const [firstItem] = ("items" in entryPoint && entryPoint.items) || [];
  return (
    <ContentMarginContainer gap="space-8" paddingBottom="space-24">
      <Text variant="subtitleSmall">{entryPoint.mini?.handle}</Text>
      <EntryPointProvider
        entryPoint={entryPoint}
        location="HOME_FEED"
        temporaryEntryPointParams={{ rezeGID: firstItem?.rezeId ?? "" }}
      >
        <EntryPointContent />
      </EntryPointProvider>
    </ContentMarginContainer>
  );
}
