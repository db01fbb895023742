import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { tilted, tiltOf } from "./ConnectionRow";

/** Stands in for the list of connections. */
export const ConnectionScreenRowPlaceholder = () => (
  <VStack gap="space-16" paddingTop="space-16" paddingHorizontal="screen-margin">
    {[0, 1, 2].map((row) => (
      <ElevatedBox
        key={row}
        borderRadius="radius-20"
        shadow="xs"
        borderWidth={0.5}
        borderColor="border-image"
        padding="space-16"
      >
        <HStack alignItems="center" gap="space-12">
          <PlaceholderBox width={40} height={40} borderRadius="radius-12" style={tilted(tiltOf(row))} />
          <VStack gap="space-4">
            <PlaceholderBox isText width={120} height={18} />
            <PlaceholderBox isText width={80} height={14} />
          </VStack>
        </HStack>
      </ElevatedBox>
    ))}
  </VStack>
);
