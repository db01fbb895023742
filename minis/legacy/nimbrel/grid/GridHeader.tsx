import { Box, IconButton, Text } from "@app/minis-legacy-sdk";

interface Props {
  title?: string;
  onBackPress: () => void;
}

export const GridHeader = ({ title, onBackPress }: Props) => (
  <Box flexDirection="row" alignItems="center" marginTop="s" marginBottom="m" marginLeft="xs">
    <IconButton name="back" accessibilityLabel="Back" onPress={onBackPress} />
    <Text variant="navigationTitle" accessibilityRole="header" flex={1} textAlign="center">
      {title}
    </Text>
    {/* As wide as the button, so that the title stands in the middle. */}
    <Box width={48} />
  </Box>
);
