import { Box, SheetCloseButton, Text } from "@app/minis-sdk";

interface Props {
  title: string;
  dismiss: () => void;
}

export const VariantSheetHeader = ({ title, dismiss }: Props) => (
  <Box flexDirection="row" alignItems="flex-start" gap="xs" paddingHorizontal="gutter" paddingBottom="xs">
    <Text variant="sectionTitle" accessibilityRole="header" flex={1}>
      {title}
    </Text>
    <SheetCloseButton accessibilityLabel="Close" onClose={dismiss} />
  </Box>
);
