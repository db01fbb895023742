import { Box } from "@/shared/components/box/Box";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";

/** Between two rows of filters or of their options. */
export const ItemSeparatorComponent = () => <Box {...useOptionRowStyles().itemSeparatorStyles} />;
