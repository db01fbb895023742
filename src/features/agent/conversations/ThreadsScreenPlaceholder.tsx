import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const ROWS = [...Array(8).keys()];

export const ThreadsScreenPlaceholder = () =>
  ROWS.map((row) => (
    <HStack
      key={row}
      testID="THREADS_SCREEN_PLACEHOLDER"
      alignItems="center"
      gap="space-16"
      paddingHorizontal="screen-margin"
      paddingBottom="section-gap"
    >
      <PlaceholderBox width={40} height={40} borderRadius="radius-8" />
      <VStack flex={1} gap="space-2">
        <PlaceholderBox isText height={18} width="80%" />
        <PlaceholderBox isText height={14} width="30%" />
      </VStack>
    </HStack>
  ));
