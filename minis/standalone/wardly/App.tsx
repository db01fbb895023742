import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { CalendarScreen } from "./calendar/CalendarScreen";
import { EntryScreen } from "./EntryScreen";
import { ProcessingImageScreen } from "./photo/ProcessingImageScreen";
import { UploadConfirmationScreen } from "./photo/UploadConfirmationScreen";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

export const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Entry" component={EntryScreen} />
    <Stack.Screen name="Calendar.Home" component={CalendarScreen} initialParams={{ isFirstLoad: false }} />
    <Stack.Screen name="Calendar.ProcessingImage" component={ProcessingImageScreen} />
    <Stack.Screen name="Calendar.UploadConfirmation" component={UploadConfirmationScreen} />
  </Stack.Navigator>
);
