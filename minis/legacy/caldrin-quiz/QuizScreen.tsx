import {
  Box,
  SafeAreaView,
  Spinner,
  Text,
  TryAgain,
  useMinisParams,
  usePartnerAnswer,
} from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { isQuiz } from "./records";
import { QuizFlow } from "./slides/QuizFlow";

export function QuizScreen() {
  const rezeNumber = useMinisParams().entryPointParams?.rezeGID?.split("/")[4];
  const url = rezeNumber && `${PARTNERS.caldrin}/api/v2/shops/${rezeNumber}/quizzes/default`;
  const { answer: quiz, hasFailed, tryAgain } = usePartnerAnswer(url || undefined, { isAnswer: isQuiz });
  if (quiz && !quiz.slides.some(({ type }) => type === "PhoneSlide")) return <QuizFlow quiz={quiz} />;
  return (
    <SafeAreaView style={{ flex: 1 }}>
      <Box flex={1} alignItems="center" justifyContent="center" padding="gutter">
        {quiz ? (
          <Text textAlign="center">There is an issue with this quiz, please get in touch</Text>
        ) : hasFailed ? (
          <TryAgain text="The quiz didn’t load." onPress={tryAgain} />
        ) : (
          <Spinner size="large" />
        )}
      </Box>
    </SafeAreaView>
  );
}
