import { randomWords } from "@/developer/samples/generator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

/** The parts of a product's page, drawn from samples. */
export const ProductGallery = () => (
  <Box gap="space-24" padding="screen-margin">
    <Text>{randomWords(3)}</Text>
  </Box>
);
