/*
 * Warns on a plate that AI-generated results may vary, with room above and beside it.
 */
import { StyleSheet } from "react-native";
import { Plate } from "../Plate";

export const LegalBanner = () => (
  <Plate text="AI-generated results may vary. Please verify recommendations." style={styles.banner} />
);

const styles = StyleSheet.create({ banner: { marginTop: 60, marginHorizontal: 20 } });
