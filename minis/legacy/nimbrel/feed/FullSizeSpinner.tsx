import { Box, Spinner } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";

/** In the middle of its parent, above all else there. */
export const FullSizeSpinner = ({ dark }: { dark?: boolean }) => (
  <Box pointerEvents="none" style={styles.filling}>
    <Spinner dark={dark} />
  </Box>
);

const styles = StyleSheet.create({
  filling: { ...StyleSheet.absoluteFill, zIndex: 1000, alignItems: "center", justifyContent: "center" },
});
