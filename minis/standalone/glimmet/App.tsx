import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { HomeScreen } from "./HomeScreen";
import { HistoryDetailsScreen } from "./history/HistoryDetailsScreen";
import { HistoryScreen } from "./history/HistoryScreen";
import { LoadingScreen } from "./LoadingScreen";
import { AnalysisResultScreen } from "./results/AnalysisResultScreen";
import { SharedContentScreen } from "./SharedContentScreen";
import { SearchScreen } from "./search/SearchScreen";
import { ShareCardScreen } from "./share/ShareCardScreen";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

export const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Home" component={HomeScreen} />
    <Stack.Screen name="Loading" component={LoadingScreen} />
    <Stack.Screen name="Analysis.Loading" component={LoadingScreen} />
    <Stack.Screen name="Analysis.Result">
      {({ route }) => <AnalysisResultScreen {...route.params} />}
    </Stack.Screen>
    <Stack.Screen name="History" component={HistoryScreen} />
    <Stack.Screen name="History.Details" component={HistoryDetailsScreen} />
    <Stack.Screen name="Search" component={SearchScreen} />
    <Stack.Screen name="Share.Card" component={ShareCardScreen} />
    <Stack.Screen name="SharedContent" component={SharedContentScreen} />
  </Stack.Navigator>
);
