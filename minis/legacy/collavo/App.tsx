import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { AuthProvider } from "./backend/AuthProvider";
import { OutfitProvider } from "./canvas/OutfitProvider";
import { CanvasScreen } from "./editor/CanvasScreen";
import { BoardDetailScreen } from "./feed/BoardDetailScreen";
import { BoardsProvider } from "./feed/BoardsProvider";
import { PickerProvider } from "./picker/PickerProvider";
import { PickerScreen } from "./picker/PickerScreen";
import { PublishScreen } from "./publish/PublishScreen";
import { TabNavigator } from "./TabNavigator";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

const pickerOptions = {
  presentation: "modal",
  contentStyle: { borderTopLeftRadius: 32, borderTopRightRadius: 32, overflow: "hidden" },
} as const;

/** Another board is another page. */
const idOfBoard = ({ params }: { params: Routes["BoardDetail"] }) => String(params.boardId);

export const App = () => (
  <AuthProvider>
    <OutfitProvider>
      <PickerProvider>
        <BoardsProvider>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="MainTabs" component={TabNavigator} />
            <Stack.Screen name="BoardDetail" component={BoardDetailScreen} getId={idOfBoard} />
            <Stack.Screen name="Canvas" component={CanvasScreen} />
            <Stack.Screen name="Publish" component={PublishScreen} />
            <Stack.Screen name="Picker" component={PickerScreen} options={pickerOptions} />
          </Stack.Navigator>
        </BoardsProvider>
      </PickerProvider>
    </OutfitProvider>
  </AuthProvider>
);
