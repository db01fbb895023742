/*
 * Puts a stack of one screen inside the light theme; the screen draws its own title, so the
 * stack's header is switched off.
 */
import { ThemeProvider } from "@app/minis-legacy-sdk";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { HomeScreen } from "./HomeScreen";
import { lightTheme } from "./theme";

const Stack = createNativeStackNavigator<{ "GettingStarted.Home": undefined }>();

export const App = () => (
  <ThemeProvider theme={lightTheme}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="GettingStarted.Home" component={HomeScreen} />
    </Stack.Navigator>
  </ThemeProvider>
);
