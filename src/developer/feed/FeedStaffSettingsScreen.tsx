import type { StackScreenName } from "@/navigation/stacks/registry";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";
import { StaffScreen } from "../staff/StaffScreen";
import { useFeedDevServerActions } from "./useFeedDevServerActions";

const pages: { text: string; screen: StackScreenName; params?: object }[] = [
  { text: "Hidden content", screen: "Developer.HiddenContent" },
  { text: "Home feed benchmark", screen: "Developer.Benchmark" },
  ...[
    { text: "Shoppable videos", sectionType: "shoppableVideos" },
    { text: "Video shelves", sectionType: "videoShelves" },
    { text: "Image shelves", sectionType: "imageShelves" },
    { text: "Image grids", sectionType: "imageGrids" },
  ].map(({ text, sectionType }) => ({
    text,
    screen: "Developer.StaticFeed" as const,
    params: { sectionType },
  })),
];

/** What developers do with feeds: look at built-in ones, and change their own on the server. */
export function FeedStaffSettingsScreen() {
  const navigation = useTovoNavigation();
  const actions = useFeedDevServerActions();
  return (
    <StaffScreen scrolls title="Feeds">
      {pages.map(({ text, screen, params }) => (
        <ListRow
          key={text}
          text={text}
          rightElement={<Icon name="right-chevron" size="xl" color="text" />}
          onPress={() => navigation.navigate(screen, params)}
        />
      ))}
      <Divider variant="section_divider" marginVertical="space-16" />
      <Box gap="space-12" paddingHorizontal="screen-margin">
        <Button
          variant="secondary"
          text="Clear shopping feed cache"
          loading={actions.isClearShoppingFeedCacheLoading}
          onPress={actions.handleClearShoppingFeedCache}
        />
        <Button
          variant="secondary"
          text="Clear recently viewed products"
          loading={actions.isClearRecentlyViewedProductsLoading}
          onPress={actions.handleClearRecentlyViewedProducts}
        />
      </Box>
    </StaffScreen>
  );
}
