import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface Props extends Omit<BoxProps, "children"> {
  title: string;
  subtitle: string;
  noBottomBorder?: boolean;
}

export const EmptyCart = ({ title, subtitle, noBottomBorder = false, ...box }: Props) => (
  <Box
    alignItems="center"
    gap="space-8"
    padding="space-32"
    borderBottomWidth={noBottomBorder ? 0 : 1}
    borderColor="border"
    {...box}
  >
    <Text variant="subtitle" textAlign="center">
      {title}
    </Text>
    <Text color="text-secondary" textAlign="center" maxWidth={230}>
      {subtitle}
    </Text>
  </Box>
);
