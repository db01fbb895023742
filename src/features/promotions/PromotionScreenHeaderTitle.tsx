import { Accordion } from "@/shared/components/accordion/Accordion";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { PromotionHeaderFragment } from "./promotions.generated";
import { textLook } from "./textLook";

const plain = { variant: "caption", color: "text-tertiary" } as const;

/** A promotion in up to three short texts. */
export function PromotionScreenHeaderTitle({
  promotionsScreenHeader,
}: {
  promotionsScreenHeader: PromotionHeaderFragment | undefined;
}) {
  if (!promotionsScreenHeader) return null;
  const { primaryText, secondaryText, tertiaryText, displayHints, innerBanner } = promotionsScreenHeader;
  const backgroundColor = displayHints?.primaryText?.backgroundColor;
  return (
    <Box paddingVertical="space-8">
      <HStack
        alignItems="center"
        justifyContent="center"
        gap="space-4"
        paddingBottom="space-2"
        paddingHorizontal="screen-margin"
      >
        <HStack alignItems="center" gap="space-4" flexShrink={1}>
          {primaryText && (
            <Box
              flexShrink={1}
              {...(backgroundColor && {
                paddingHorizontal: "space-4",
                paddingVertical: "space-2",
                borderRadius: "radius-4",
                style: { backgroundColor },
              })}
            >
              <Text
                numberOfLines={1}
                {...textLook(displayHints?.primaryText, { variant: "caption", color: "bg-brand" })}
              >
                {primaryText}
              </Text>
            </Box>
          )}
          {secondaryText && (
            <Text numberOfLines={1} flexShrink={1} {...textLook(displayHints?.secondaryText, plain)}>
              {secondaryText}
            </Text>
          )}
          {tertiaryText && (
            <Text numberOfLines={1} flexShrink={1} {...textLook(displayHints?.tertiaryText, plain)}>
              {tertiaryText}
            </Text>
          )}
        </HStack>
        {innerBanner && <Accordion.Arrow />}
      </HStack>
    </Box>
  );
}
