import { ThemeProvider } from "@app/minis-legacy-sdk";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { AppStateProvider } from "./AppStateProvider";
import { MarketingConsentScreen } from "./consent/MarketingConsentScreen";
import { Question1Screen, Question2Screen, Question3Screen } from "./questions/QuestionScreen";
import { FinalResultsScreen } from "./results/FinalResultsScreen";
import { ResultsShowcaseScreen } from "./results/ResultsShowcaseScreen";
import { StartScreen } from "./StartScreen";
import { theme } from "./theme";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

export const App = () => (
  <ThemeProvider theme={theme}>
    <AppStateProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Start" component={StartScreen} />
        <Stack.Screen name="Question1" component={Question1Screen} />
        <Stack.Screen name="Question2" component={Question2Screen} />
        <Stack.Screen name="Question3" component={Question3Screen} />
        <Stack.Screen name="MarketingConsent" component={MarketingConsentScreen} />
        <Stack.Screen name="ResultsShowcase" component={ResultsShowcaseScreen} />
        <Stack.Screen name="FinalResults" component={FinalResultsScreen} />
      </Stack.Navigator>
    </AppStateProvider>
  </ThemeProvider>
);
