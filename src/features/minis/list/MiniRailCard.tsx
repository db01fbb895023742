import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { getScaledReducedImageUrl } from "@/shared/components/images/imageUrls";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import type { MiniInListFragment } from "./minisList.generated";
import { PreviewBanner } from "./PreviewBanner";

interface Props {
  mini: MiniInListFragment;
  /** The page around it. */
  pageType?: PageType;
  /** A feed spaces its rows itself. */
  isFeed?: boolean;
}

const ICON_SIZE = 56;

/** A mini as a row that opens it. */
export function MiniRailCard({ mini, pageType = PageType.MinisList, isFeed = false }: Props) {
  const { handle, name, description, miniIcon, preview } = mini;
  const { reportEvent } = useQuillet();
  const navigateToMini = useNavigateToMini();
  const open = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.MinisRailCardTapped,
      interactionValue: handle,
      pageType,
    });
    safeFireAndForget(() => navigateToMini({ id: handle }));
  };
  return (
    <Touchable isListItem onPress={open}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="space-12"
        paddingVertical={isFeed ? "space-0" : "space-8"}
      >
        {miniIcon && (
          <Box>
            <FastImageBox
              source={{ uri: getScaledReducedImageUrl(miniIcon.url, ICON_SIZE) }}
              resizeMode="contain"
              width={ICON_SIZE}
              height={ICON_SIZE}
              borderRadius="radius-16"
            />
            {preview && (
              <Box position="absolute" top={-8} left={0} right={0}>
                <PreviewBanner />
              </Box>
            )}
          </Box>
        )}
        <VStack flexGrow={1} flexShrink={1} flexBasis={0} gap="space-2">
          <Text variant="bodyTitleLarge">{name}</Text>
          {!!description && (
            <Text variant="caption" numberOfLines={1}>
              {description}
            </Text>
          )}
        </VStack>
        <Box padding="space-8" borderRadius="radius-max" backgroundColor="bg-fill-secondary">
          <Icon name="right-chevron" size="s" />
        </Box>
      </Box>
    </Touchable>
  );
}
