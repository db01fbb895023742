import { SafeAreaView, Text } from "@app/minis-legacy-sdk";
import { ScrollView, StatusBar, StyleSheet, View } from "react-native";
import { ActionButton } from "./ActionButton";
import { AurenzeHeading } from "./AurenzeHeading";
import { Backdrop } from "./Backdrop";
import { mediaUrl } from "./brand";
import { useAppNavigation } from "./useAppNavigation";

export function StartScreen() {
  const navigation = useAppNavigation();
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Backdrop url={mediaUrl("start")} top={-0.05} height={1.2} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        <View style={styles.texts}>
          <Text variant="captionMedium" color="opaque-white" textAlign="center">
            Aurenze Beauty
          </Text>
          <AurenzeHeading question={{ text: "Which Velvique\nare you?" }} />
          <Text variant="bodyLarge" color="opaque-white" textAlign="center">
            Three questions, and you know the gloss that suits you.
          </Text>
        </View>
        <ActionButton text="Start the quiz" onPress={() => navigation.navigate("Question1")} />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  column: { flexGrow: 1, padding: 24, gap: 24 },
  texts: { flexGrow: 1, justifyContent: "center", gap: 16 },
});
