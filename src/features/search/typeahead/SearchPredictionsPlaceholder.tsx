import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { useTypeaheadPictureSize } from "./TypeaheadRow";

interface Props {
  /** The rows can be removed. */
  withClearButton?: boolean;
}

const rows = Array.from({ length: 10 }, (_, row) => row);

/** Stands for the rows of a typeahead. */
export function SearchPredictionsPlaceholder({ withClearButton = false }: Props) {
  const size = useTypeaheadPictureSize();
  return (
    <Box marginHorizontal="screen-margin" gap="space-12" testID="typeahead-placeholder">
      {rows.map((row) => (
        <HStack key={row} alignItems="center" gap="space-12">
          <PlaceholderBox width={size} height={size} borderRadius="radius-12" />
          <Box flex={1}>
            <PlaceholderBox isText height={15} width={200} />
          </Box>
          {withClearButton && <PlaceholderBox width={20} height={20} borderRadius="radius-max" />}
        </HStack>
      ))}
    </Box>
  );
}
