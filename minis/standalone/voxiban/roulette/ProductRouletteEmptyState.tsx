/*
 * Fills the screen with one centred message, whose default text covers both an empty list and one
 * that is still loading.
 */
import { SafeAreaView } from "@app/minis-sdk";
import { StyleSheet } from "react-native";
import { BACKDROP } from "../look";
import { Plate } from "../Plate";

export const ProductRouletteEmptyState = ({
  message = "Either no favourite products found or loading...",
}) => (
  <SafeAreaView style={styles.screen}>
    <Plate text={message} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 20,
    backgroundColor: BACKDROP,
  },
});
