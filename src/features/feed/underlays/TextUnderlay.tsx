import type { SectionUnderlay } from "@/features/feed/serverTypes";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { strip } from "./strip";

export const TextUnderlay = ({ underlay }: { underlay: SectionUnderlay<"TextUnderlay"> }) => (
  <Box alignItems="center" justifyContent="center" style={strip}>
    <Text variant="caption" textAlign="center">
      {underlay.text}
    </Text>
  </Box>
);
