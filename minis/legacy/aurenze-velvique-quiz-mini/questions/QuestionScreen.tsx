import { impact, SafeAreaView, useTextScaleSettings } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { ScrollView, StatusBar, StyleSheet, View } from "react-native";
import { ActionButton } from "../ActionButton";
import { setResponseAction, useAppDispatch, useAppState } from "../AppStateProvider";
import { AurenzeHeading } from "../AurenzeHeading";
import { BackButton } from "../BackButton";
import { Backdrop } from "../Backdrop";
import { mediaUrl } from "../brand";
import { useAppNavigation } from "../useAppNavigation";
import { type Answer, AnswersByQuestion, type QuestionNumber, QuestionsAvailable } from "./content";
import { ResponseBox } from "./ResponseBox";

export const Question1Screen = () => <QuestionScreen questionNumber={1} next="Question2" />;
export const Question2Screen = () => <QuestionScreen questionNumber={2} next="Question3" />;
export function Question3Screen() {
  const { marketingAccepted } = useAppState();
  return (
    <QuestionScreen questionNumber={3} next={marketingAccepted ? "ResultsShowcase" : "MarketingConsent"} />
  );
}

interface Props {
  questionNumber: QuestionNumber;
  next: "Question2" | "Question3" | "MarketingConsent" | "ResultsShowcase";
}

function QuestionScreen({ questionNumber, next }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [selected, setSelected] = useState<Answer | null>(null);
  const isLarge = useTextScaleSettings().fontScale > 1.1;

  function confirm() {
    if (!selected) return;
    dispatch(setResponseAction(questionNumber, selected));
    impact("light");
    navigation.navigate(next);
  }

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Backdrop
        url={mediaUrl(`question-${questionNumber}`)}
        top={questionNumber === 2 ? -0.03 : -0.05}
        height={1.2}
      />
      <View style={styles.column}>
        <View style={{ flexGrow: isLarge ? 0.3 : 0.5 }}>
          <BackButton />
        </View>
        <View style={[styles.heading, { flexGrow: isLarge ? 1 : 0.7 }]}>
          <AurenzeHeading question={QuestionsAvailable[questionNumber]} />
        </View>
        <ScrollView style={styles.answers} alwaysBounceVertical={false} accessibilityRole="radiogroup">
          {AnswersByQuestion[questionNumber].map((answer) => (
            <View key={answer.id} style={styles.answer}>
              <ResponseBox
                answer={answer}
                selected={answer.id === selected?.id}
                onPress={() => setSelected(answer.id === selected?.id ? null : answer)}
                increaseOpacityAndroid={questionNumber === 2}
              />
            </View>
          ))}
        </ScrollView>
        <View style={styles.bottom}>
          <ActionButton text="Continue" bg="secondary" disabled={!selected} onPress={confirm} />
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  column: { flex: 1, paddingHorizontal: 16, paddingTop: 8 },
  heading: { alignItems: "center", paddingBottom: 8 },
  // Only these give way where a screen is too small for all.
  answers: { flexGrow: 2, flexShrink: 1 },
  answer: { paddingVertical: 8 },
  bottom: { flexGrow: 0.3, justifyContent: "flex-end", paddingTop: 8, marginBottom: 24 },
});
