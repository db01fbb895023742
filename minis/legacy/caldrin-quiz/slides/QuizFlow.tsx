import { Box, SafeAreaView, Spinner, Text, useAsyncStorage } from "@app/minis-legacy-sdk";
import { useEffect, useMemo, useRef, useState } from "react";
import { BackHandler, ScrollView } from "react-native";
import { QuizBasicContext, QuizFullContext, type UpdateAnswers } from "../contexts";
import { Header } from "../Header";
import type { Answer, Quiz, SlideRecord } from "../records";
import { type Routes, savedResponseKey, useQuizNavigation } from "../routes";
import { getNext, joinSlides } from "../rules/next";
import { getValuesBySlide, sortSlides, valuesBySlideSet } from "../rules/slides";
import { isAddress, isSlideValid, shouldMoveOn } from "../rules/validity";
import { Slide } from "./Slide";
import { ThemeButton } from "./ThemeButton";

/** Valid once they are answered. */
const SIMPLE_TYPES = ["YesNoSlide", "LegalSlide", "FileUploadSlide", "EmailSlide"];

function canLeave(slide: SlideRecord, answers: readonly Answer[]) {
  // Choices of which the quiz doesn't say how many can be had: one is enough, or there would be no way on.
  const isPlainChoice = !!slide.choices && slide.preferences?.allow_multiple_selection == null;
  if (!isPlainChoice && !SIMPLE_TYPES.includes(slide.type)) return isSlideValid(slide, answers);
  const values = getValuesBySlide({ answers, slide });
  // A mistyped address isn't a skipped one.
  if (slide.type === "EmailSlide" && !values.every(isAddress)) return false;
  return !!slide.validations?.optional || values.length > 0;
}

/** A skipped address counts only as an empty answer. */
const withSkipped = (page: readonly SlideRecord[], answers: readonly Answer[]) => [
  ...answers,
  ...page
    .filter((slide) => slide.type === "EmailSlide" && !valuesBySlideSet({ answers, slide }))
    .map(({ id }): Answer => ({ id, values: [], recalls: [] })),
];

export function QuizFlow({ quiz }: { quiz: Quiz }) {
  const { id: quizId, logic = [], results = [], theme, messages, save_progress = false } = quiz;
  const slides = useMemo(() => sortSlides(quiz.slides), [quiz]);
  const [answers, setAnswers] = useState<Answer[]>([]);
  /** The first slides of the pages that led here. None after the last. */
  const [path, setPath] = useState<(SlideRecord | undefined)[]>([slides[0]]);
  const { isReady, openRecommendation } = useRecommendation(quizId, save_progress);

  const currentSlide = path.at(-1);
  const pageWith = (given: readonly Answer[]) =>
    currentSlide ? joinSlides({ slides, logic, answers: given, currentSlide }) : [];
  const page = pageWith(answers);

  function leave(given: Answer[]) {
    const left = pageWith(given);
    const last = left.at(-1);
    if (!last || !left.every((slide) => canLeave(slide, given))) return;
    const sent = withSkipped(left, given);
    setAnswers(sent);
    const next = getNext({ slides, logic, answers: sent, currentSlide: last, results });
    if (next.type === "result" || next.type === "url") {
      openRecommendation({
        quizId,
        answers: sent,
        saveQuizProgress: save_progress,
        ...(next.type === "url" ? { url: next.url } : { resultId: next.result.id }),
      });
      return;
    }
    const following = next.type === "slide" ? next.slide : undefined;
    // A quick second press means the same page.
    setPath((known) => (known === path ? [...known, following] : known));
  }

  const updateAnswers: UpdateAnswers = (answer, isDone) => {
    const given = [...answers.filter(({ id }) => id !== answer.id), answer];
    setAnswers(given);
    const last = pageWith(given).at(-1);
    if (isDone && last?.id === answer.id && shouldMoveOn(last)) leave(given);
  };

  const canGoBack = path.length > 1;
  const goBack = () => setPath((known) => (known.length > 1 ? known.slice(0, -1) : known));
  useEffect(() => {
    if (!canGoBack) return;
    const listener = BackHandler.addEventListener("hardwareBackPress", () => {
      setPath((known) => known.slice(0, -1));
      return true;
    });
    return () => listener.remove();
  }, [canGoBack]);

  const full = useMemo(() => ({ theme }), [theme]);
  const basic = useMemo(() => ({ answers, messages, theme }), [answers, messages, theme]);
  if (!isReady) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner size="large" />
      </Box>
    );
  }
  return (
    <QuizFullContext value={full}>
      <QuizBasicContext value={basic}>
        <SafeAreaView style={{ flex: 1, backgroundColor: theme?.colors?.background ?? "#FFFFFF" }}>
          <Header goBack={goBack} canGoBack={canGoBack} />
          <ScrollView
            key={path.length}
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ flexGrow: 1, justifyContent: "center" }}
          >
            {page.map((slide) => (
              <Slide key={slide.id} slide={slide} updateAnswers={updateAnswers} />
            ))}
            <Box padding="s">
              {currentSlide ? (
                <ThemeButton
                  text={currentSlide.type === "StartSlide" ? "Start" : "Continue"}
                  isFilled
                  disabled={!page.every((slide) => canLeave(slide, answers))}
                  onPress={() => leave(answers)}
                />
              ) : (
                <Box gap="m">
                  <Text variant="headerBold" textAlign="center" style={{ color: "#0F1721" }}>
                    Thank you for your answers
                  </Text>
                  <ThemeButton text="Start again" isFilled onPress={() => setPath([slides[0]])} />
                </Box>
              )}
            </Box>
          </ScrollView>
        </SafeAreaView>
      </QuizBasicContext>
    </QuizFullContext>
  );
}

/** Opens the one that was saved, if the quiz saves any. Whoever comes back from one wants another. */
function useRecommendation(quizId: string, isSaving: boolean) {
  const navigation = useQuizNavigation();
  const storage = useAsyncStorage();
  const [isReady, setReady] = useState(!isSaving);
  const isAway = useRef(false);

  function openRecommendation(params: Routes["TovoQuiz.Recommendation"]) {
    isAway.current = true;
    navigation.navigate("TovoQuiz.Recommendation", params);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, before the quiz begins.
  useEffect(() => {
    if (!isSaving) return;
    storage
      .getItem(savedResponseKey(quizId))
      .then((responseUrl) => {
        if (responseUrl) openRecommendation({ quizId, answers: [], saveQuizProgress: true, responseUrl });
      })
      .catch((error) => console.error("The last recommendation wasn't found:", error))
      .finally(() => setReady(true));
  }, []);

  useEffect(
    () =>
      navigation.addListener("focus", () => {
        if (isAway.current) void storage.removeItem(savedResponseKey(quizId));
        isAway.current = false;
      }),
    [navigation, storage, quizId],
  );
  return { isReady, openRecommendation };
}
