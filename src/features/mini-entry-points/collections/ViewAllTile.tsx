import { t } from "@/core/i18n/translator";
import { useEntryPointNavigation } from "@/features/mini-entry-points/useEntryPointNavigation";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CARD_HEIGHT, CARD_WIDTH } from "./cardSize";

/** Behind the last video: opens the mini. */
export function ViewAllTile() {
  const openMini = useEntryPointNavigation();
  return (
    // With the space between all cards it stands 16 points from the last.
    <Box marginStart="space-8">
      <Touchable isListItem onPress={() => openMini()}>
        <Box
          width={CARD_WIDTH}
          height={CARD_HEIGHT}
          alignItems="center"
          justifyContent="center"
          gap="space-8"
          padding="space-8"
          borderRadius="radius-12"
          backgroundColor="bg-fill-secondary"
        >
          <Icon name="arrow-right" size="l" />
          <Text variant="bodyTitleSmall" textAlign="center">
            {t("Feed.ProductsSection.ViewMore")}
          </Text>
        </Box>
      </Touchable>
    </Box>
  );
}
