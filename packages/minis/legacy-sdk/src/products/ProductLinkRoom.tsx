import { Box, ProductLinkView } from "@app/minis-sdk";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";

const WIDTH = 290;
const price = { amount: "0", currencyCode: "USD" };

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Is as high as a row of products before it has any: they may come late, and what lies above them stays in its place. */
export const ProductLinkRoom = ({ style, children }: Props) => (
  <Box flexDirection="row" alignItems="flex-end" pointerEvents="box-none" style={style}>
    <Box
      width={WIDTH}
      opacity={0}
      pointerEvents="none"
      style={{ marginRight: -WIDTH }}
      {...hideFromAccessibility(true)}
    >
      <ProductLinkView
        // Two lines, which browsers count only with something in the last one.
        title={" \n "}
        rating={5}
        variantPrice={{ price }}
        heart={null}
        renderTouchable={(row) => row}
      />
    </Box>
    <Box flex={1} pointerEvents="box-none">
      {children}
    </Box>
  </Box>
);
