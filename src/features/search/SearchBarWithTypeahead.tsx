import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** Default: that of the app's search. */
  placeholder?: string;
  /** The screen's content under the bar. */
  children?: ReactNode;
}

/** TODO(search): the bar opens the search. */
export function SearchBarWithTypeahead({ placeholder, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1}>
      <Box paddingHorizontal="screen-margin" paddingBottom="space-12" style={{ paddingTop: top + 8 }}>
        <HStack
          height={48}
          gap="space-8"
          alignItems="center"
          paddingHorizontal="space-16"
          borderRadius="radius-max"
          backgroundColor="bg-fill-secondary"
        >
          <Icon name="search" size="m" color="text-secondary" />
          <Text variant="bodyLarge" color="text-placeholder">
            {placeholder ?? t("Search.Placeholder")}
          </Text>
        </HStack>
      </Box>
      {children}
    </Box>
  );
}
