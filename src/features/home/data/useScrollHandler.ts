import { useSharedValue } from "react-native-reanimated";

/** How far the home feed is scrolled. Its list writes it. */
export const useScrollHandler = () => ({ scrollOffset: useSharedValue(0) });
