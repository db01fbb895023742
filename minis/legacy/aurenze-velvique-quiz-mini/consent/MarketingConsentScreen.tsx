import { impact, SafeAreaView, useTextScaleSettings } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { ScrollView, StatusBar, StyleSheet, View } from "react-native";
import { ActionButton } from "../ActionButton";
import { AurenzeHeading } from "../AurenzeHeading";
import { BackButton } from "../BackButton";
import { Backdrop } from "../Backdrop";
import { mediaUrl } from "../brand";
import { QuestionsAvailable } from "../questions/content";
import { useAppNavigation } from "../useAppNavigation";
import { BasicCheckbox } from "./BasicCheckbox";
import { useSubscribe } from "./useSubscribe";

export function MarketingConsentScreen() {
  const navigation = useAppNavigation();
  const subscribe = useSubscribe();
  const [isAccepted, setAccepted] = useState(false);
  const isLarge = useTextScaleSettings().fontScale > 1.1;

  function showResults() {
    if (isAccepted) void subscribe();
    impact("light");
    navigation.navigate("ResultsShowcase");
  }

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Backdrop url={mediaUrl("consent")} top={-0.1} height={1.2} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        <View style={{ flexGrow: isLarge ? 0.5 : 0.8 }}>
          <BackButton />
        </View>
        <View style={styles.heading}>
          <AurenzeHeading huge question={QuestionsAvailable[-1]} />
        </View>
        <View style={[styles.box, { flexGrow: isLarge ? 0.6 : 0.5 }]}>
          <BasicCheckbox
            label="Yes, Aurenze Beauty may send me e-mails with news and offers"
            onChange={setAccepted}
          />
        </View>
        <View style={styles.bottom}>
          <ActionButton text="View My Results" onPress={showResults} />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  column: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 8 },
  heading: { flexGrow: 1.5, alignItems: "center", paddingHorizontal: 16, paddingVertical: 8 },
  box: { alignItems: "center", justifyContent: "flex-end" },
  bottom: { flexGrow: 0.3, justifyContent: "flex-end", paddingTop: 16, marginBottom: 24 },
});
