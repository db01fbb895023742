import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** A fact. */
export const DataRow = ({ label, value }: { label: string; value?: string | null }) => (
  <HStack justifyContent="space-between" gap="space-16" accessible>
    <Text variant="bodySmall" color="text-tertiary">
      {label}
    </Text>
    {!!value && (
      <Text variant="bodyTitleSmall" numberOfLines={1} flexShrink={1}>
        {value}
      </Text>
    )}
  </HStack>
);
