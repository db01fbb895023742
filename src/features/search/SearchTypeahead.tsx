import { ScrollView, StyleSheet } from "react-native";
import { useIsScreenFocused } from "@/analytics/impressions/useIsScreenFocused";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import type { FeedSection } from "@/features/feed/types";
import { CATEGORY_FEED_ID } from "@/features/home/data/prefetchFeeds";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { ListRow } from "@/shared/components/lists/ListRow";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";

interface Props {
  query: string;
  onClose: () => void;
}

/** More than there are. */
const ALL_CATEGORIES = 50;

/** What the typed text may mean. TODO(search): products, stores and past searches; these are the categories. */
export function SearchTypeahead({ query, onClose }: Props) {
  const navigation = useTovoNavigation();
  const { tabBarHeight } = useBottomTabBarContext();
  const { sections, loading } = useFeedQuery({ id: CATEGORY_FEED_ID, initialPageSize: ALL_CATEGORIES });
  const isScreenFocused = useIsScreenFocused();
  const { send } = useActions(() => ({
    goBack() {
      if (isScreenFocused) onClose();
      return isScreenFocused;
    },
  }));
  useBackHandler(send.goBack);

  const open = ({ id }: FeedSection) => {
    onClose();
    navigation.push("Feed.Section", { sectionGid: id });
  };
  const wanted = query.trim().toLowerCase();
  const found = sections.value.filter(({ header }) => header?.title?.toLowerCase().includes(wanted));
  return (
    <Box backgroundColor="bg-fill" style={StyleSheet.absoluteFill}>
      {loading.value ? (
        <FullscreenSpinner />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingBottom: tabBarHeight }}
        >
          {found.map((section) => (
            <ListRow
              key={section.id}
              text={section.header?.title ?? ""}
              iconName="navigation-categories"
              rightElement={<Icon name="right-chevron" color="text-tertiary" />}
              onPress={() => open(section)}
            />
          ))}
          {found.length === 0 && (
            <Text variant="bodyLarge" color="text-secondary" textAlign="center" padding="space-32">
              {t("DiscoverySearch.Categories.NoneFound", { query: query.trim() })}
            </Text>
          )}
        </ScrollView>
      )}
    </Box>
  );
}
