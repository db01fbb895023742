/*
 * Shows what the quiz recommends: a web page, a new response to the answers, or one saved earlier.
 * The route's params decide which. A new response leaves its permalink on the phone, which a later
 * visit passes back as responseUrl.
 */
import {
  Box,
  SafeAreaView,
  Spinner,
  TryAgain,
  useAsyncStorage,
  usePartnerAnswer,
  WebView,
} from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { Header } from "../Header";
import { isResponse } from "../records";
import { type Routes, savedResponseKey } from "../routes";
import { Response } from "./Response";

const headers = { "Content-Type": "application/json" };

export function RecommendationScreen({
  route,
  navigation,
}: NativeStackScreenProps<Routes, "TovoQuiz.Recommendation">) {
  const { quizId, answers, resultId = "", url, saveQuizProgress, responseUrl } = route.params;
  const storage = useAsyncStorage();
  // A saved response is read with a plain request; otherwise the answers are posted. A quiz that
  // ended without a result sends an empty result_id.
  const {
    answer: response,
    hasFailed,
    isGone,
    tryAgain,
  } = usePartnerAnswer(
    responseUrl ?? `${PARTNERS.caldrin}/api/v2/quizzes/${quizId}/responses?result_id=${resultId}`,
    {
      isAnswer: isResponse,
      request: responseUrl ? { headers } : { method: "POST", headers, body: JSON.stringify({ answers }) },
    },
  );

  // Undefined unless the response is new and the quiz saves progress, so showing a saved one
  // doesn't store it again.
  const permalink = responseUrl || !saveQuizProgress ? undefined : response?.api_permalink;
  useEffect(() => {
    if (!permalink) return;
    storage
      .setItem(savedResponseKey(quizId), permalink)
      .catch((error) => console.error("The recommendation wasn't saved:", error));
  }, [permalink, quizId, storage]);

  // The quiz begins in its place, and forgets it.
  const isForgotten = !!responseUrl && isGone;
  // Navigating has to wait for an effect, as it may not happen during a render. Until the screen
  // has gone, the spinner shows instead of an offer to try again.
  useEffect(() => {
    if (isForgotten) navigation.goBack();
  }, [isForgotten, navigation]);

  // A url wins over the response, whatever became of the request.
  return (
    <SafeAreaView style={{ flex: 1 }}>
      <Header goBack={() => navigation.goBack()} />
      {url ? (
        <WebView source={{ uri: url }} originAllowlist={[`${url}*`]} />
      ) : response ? (
        <Response response={response} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center">
          {hasFailed && !isForgotten ? (
            <TryAgain text="Your recommendations didn’t load." onPress={tryAgain} />
          ) : (
            <Spinner size="large" />
          )}
        </Box>
      )}
    </SafeAreaView>
  );
}
