import { type NavigationProp, useNavigation } from "@react-navigation/native";
import type { Answer } from "./records";

export type Routes = {
  "TovoQuiz.Home": undefined;
  "TovoQuiz.Recommendation": {
    quizId: string;
    answers: Answer[];
    /** Of the result that the quiz ended on. */
    resultId?: string;
    /** A web page in place of a recommendation. */
    url?: string;
    saveQuizProgress: boolean;
    /** Of an earlier recommendation, to show again. */
    responseUrl?: string;
  };
};

export const useQuizNavigation = () => useNavigation<NavigationProp<Routes>>();

/** Under which the phone keeps the address of the last recommendation. */
export const savedResponseKey = (quizId: string) => `response-url-${quizId}`;
