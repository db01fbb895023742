/*
 * Shows the legal banner above and a spinner with the caller's text below. Three bands share the
 * height equally and the middle one is empty, which keeps the banner in the top third and centres
 * the plate in the bottom one. The live region lets Android announce a changed text.
 */
import { SafeAreaView } from "@app/minis-sdk";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { BACKDROP } from "../look";
import { Plate } from "../Plate";
import { LegalBanner } from "./LegalBanner";

/** Fills the screen while the user has to wait. */
export const ProductRouletteLoadingState = ({ customText = "Loading up the podcasts..." }) => (
  <SafeAreaView style={styles.screen}>
    <View style={styles.band}>
      <LegalBanner />
    </View>
    <View style={styles.band} />
    <View style={[styles.band, styles.bottom]} accessibilityLiveRegion="polite">
      <Plate text={customText}>
        <ActivityIndicator size="large" color="#FFFFFF" />
      </Plate>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKDROP },
  band: { flex: 1 },
  bottom: { alignItems: "center", justifyContent: "center", paddingHorizontal: 20 },
});
