import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { CashCoin } from "@/shop/rewards/CashCoin";

/** A handful of cash. What it is worth is written beside it. */
export const CoinStack = ({ size }: { size: number }) => (
  <Box width={size * 1.6} height={size}>
    <Box style={[styles.coin, { left: 0, bottom: 0 }]}>
      <CashCoin size={size * 0.62} />
    </Box>
    <Box style={[styles.coin, { right: 0, bottom: 0 }]}>
      <CashCoin size={size * 0.62} />
    </Box>
    <Box style={[styles.coin, { left: size * 0.35, top: 0 }]}>
      <CashCoin size={size * 0.9} />
    </Box>
  </Box>
);

const styles = StyleSheet.create({ coin: { position: "absolute" } });
