import { Wordmark } from "@/features/store/media/Wordmark";
import { useStoreScreenContext } from "@/features/store/page/context";
import { Box } from "@/shared/components/box/Box";
import { isColorDark } from "@/shared/components/images/colorTests";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";

const BADGE = 24;

/** Whose collection it is, in a line. */
export function WordmarkTitle() {
  const { name, visualTheme } = useStoreScreenContext().presentedReze.value ?? {};
  if (!name) return <PlaceholderBox width={96} height={BADGE} backgroundColor="bg-overlay-highlight" />;
  const { logoDominant, primary } = visualTheme?.brandSettings?.colors ?? {};
  return (
    <HStack gap="space-4" alignItems="center">
      <Box
        width={BADGE}
        height={BADGE}
        borderRadius="radius-max"
        overflow="hidden"
        alignItems="center"
        justifyContent="center"
        backgroundColor={logoDominant && isColorDark(logoDominant) ? "bg-inverse" : "bg-fill"}
      >
        <Wordmark
          title={name}
          image={visualTheme?.logoImage}
          color={primary ?? undefined}
          maxWidth={BADGE}
          maxHeight={BADGE}
        />
      </Box>
      <Text variant="buttonSmall" numberOfLines={1} flexShrink={1}>
        {name}
      </Text>
    </HStack>
  );
}
