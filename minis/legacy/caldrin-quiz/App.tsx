import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { QuizScreen } from "./QuizScreen";
import { RecommendationScreen } from "./recommendation/RecommendationScreen";
import type { Routes } from "./routes";

const Stack = createNativeStackNavigator<Routes>();

export const TovoQuizNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="TovoQuiz.Home" component={QuizScreen} />
    <Stack.Screen name="TovoQuiz.Recommendation" component={RecommendationScreen} />
  </Stack.Navigator>
);
