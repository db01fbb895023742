/*
 * Sets up the screens of the mini in one native stack and wraps them in two providers. Entry comes
 * first in the stack and so opens first. The screens share data through the providers and get
 * their params by route name, so the names here must match those in Routes.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { CalendarScreen } from "./calendar/CalendarScreen";
import { EntryScreen } from "./EntryScreen";
import { OutfitProvider } from "./outfits/OutfitProvider";
import { ImageProcessingProvider } from "./photo/ImageProcessingProvider";
import { ProcessingImageScreen } from "./photo/ProcessingImageScreen";
import { UploadConfirmationScreen } from "./photo/UploadConfirmationScreen";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

/**
 * Without "as const" the animation would widen to string, which the screen options don't accept.
 */
const slowFade = { animation: "fade", animationDuration: 300 } as const;
const fade = { animation: "fade", animationDuration: 200 } as const;

/**
 * Both providers stand above the navigator, so their state outlasts a change of screens. The inner
 * one can read the outer one's context, but not the other way round. Calendar.Home gets
 * isFirstLoad as false unless whoever navigates there passes another value.
 */
export const App = () => (
  <OutfitProvider>
    <ImageProcessingProvider>
      <Stack.Navigator
        screenOptions={{
          headerShown: false,
          gestureEnabled: true,
          gestureDirection: "horizontal",
          presentation: "card",
        }}
      >
        <Stack.Screen
          name="Entry"
          component={EntryScreen}
          options={{ ...slowFade, contentStyle: { backgroundColor: "#000000" } }}
        />
        <Stack.Screen
          name="Calendar.Home"
          component={CalendarScreen}
          options={slowFade}
          initialParams={{ isFirstLoad: false }}
        />
        <Stack.Screen name="Calendar.ProcessingImage" component={ProcessingImageScreen} options={fade} />
        <Stack.Screen
          name="Calendar.UploadConfirmation"
          component={UploadConfirmationScreen}
          options={fade}
        />
      </Stack.Navigator>
    </ImageProcessingProvider>
  </OutfitProvider>
);
