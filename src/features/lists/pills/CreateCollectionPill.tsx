import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useCreateProductListSheet } from "@/features/lists/create/useCreateProductListSheet";
import { useListSnackBars } from "@/features/lists/create/useListSnackBars";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FrostedBackground } from "@/shared/components/glass/FrostedBackground";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { AboveTabBar } from "./AboveTabBar";

/** Lets who looks at another's list begin one of their own, and offers to open it. */
export function CreateCollectionPill() {
  const { showCreateProductListSheet } = useCreateProductListSheet();
  const { showCreatedFromPill } = useListSnackBars();
  const navigation = useTovoNavigation();
  useEventBusConsumer({
    eventId: "collection_created_from_prompt",
    observer({ publicId, productListName, listId, imageUrl }) {
      // Another screen made it.
      if (!publicId || !productListName || navigation.getCurrentRoute()?.name !== "ProductListDetails")
        return;
      showCreatedFromPill({ productListName, publicId, listId, imageUrl });
    },
  });
  return (
    <AboveTabBar>
      <TouchableWithScale onPress={() => showCreateProductListSheet()}>
        <Box borderRadius="radius-max" borderWidth={1} borderColor="border-image" overflow="hidden">
          <FrostedBackground />
          <HStack alignItems="center" gap="space-12" paddingHorizontal="space-16" paddingVertical="space-8">
            <IconStack />
            <Text
              variant="buttonSmall"
              color="text-fixed-light"
              numberOfLines={1}
              maxFontSizeMultiplier={1.5}
            >
              {t("ProductLists.CreateCollectionPill.Title")}
            </Text>
          </HStack>
        </Box>
      </TouchableWithScale>
    </AboveTabBar>
  );
}

const ICON_SIZE = 25.6;
const cards = [
  { shadow: "xs", left: 4, rotate: "8deg" },
  { shadow: "s", left: 0, rotate: "-4deg" },
] as const;

const IconStack = () => (
  <Box testID="icon-stack" width={ICON_SIZE + 4} height={ICON_SIZE}>
    {cards.map(({ shadow, left, rotate }) => (
      <ElevatedBox
        key={rotate}
        shadow={shadow}
        position="absolute"
        width={ICON_SIZE}
        height={ICON_SIZE}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-8"
        borderWidth={0.5}
        borderColor="border"
        backgroundColor="bg-fill-placeholder"
        style={{ left, borderStyle: "dashed", transform: [{ rotate }] }}
      >
        <Icon name="plus-sign" size="m" color="text-tertiary" />
      </ElevatedBox>
    ))}
  </Box>
);
