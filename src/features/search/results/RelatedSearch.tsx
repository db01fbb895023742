import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ChunkedSearchTerm } from "../typeahead/ChunkedSearchTerm";

interface Props {
  search: string;
  /** What of it the user has typed. */
  currentQuery: string;
  onPress: () => void;
}

/** Other words to search for. */
export const RelatedSearch = ({ search, currentQuery, onPress }: Props) => (
  <Touchable accessibilityRole="button" testID={`${search}-related-search-touchable`} onPress={onPress}>
    <HStack
      alignItems="center"
      gap="space-8"
      minHeight={52}
      paddingHorizontal="space-12"
      paddingVertical="space-8"
      borderWidth={1}
      borderColor="border"
      borderRadius="radius-12"
    >
      <Icon name="search" size="m" color="text-tertiary" />
      <Box flex={1}>
        <ChunkedSearchTerm
          search={search}
          currentQuery={currentQuery}
          standardTextVariant="caption"
          boldTextVariant="captionBold"
          lineHeight={16}
          smallPhoneLineHeight={17}
          numberOfLines={2}
        />
      </Box>
    </HStack>
  </Touchable>
);
