import type { FeedCardProps } from "@/features/feed/registry";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** A line of text of the server's, on a tinted capsule if it is elevated. */
export function FeedRichText({ item }: Pick<FeedCardProps<"RichText">, "item">) {
  const segments = item.segments?.map(({ text }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: segments have no other identity, and never move.
    <Text key={index} variant="bodySmall" flexShrink={1}>
      {text}
    </Text>
  ));
  if (!item.elevated) return <HStack flexWrap="wrap">{segments}</HStack>;
  return (
    <HStack
      testID="elevated-text-container"
      flexWrap="wrap"
      alignSelf="flex-start"
      gap="space-2"
      borderRadius="radius-16"
      backgroundColor="bg-overlay-fixed-dark-04"
      paddingVertical="space-2"
      paddingHorizontal="space-12"
    >
      {segments}
    </HStack>
  );
}
