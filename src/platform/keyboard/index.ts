export {
  KeyboardAvoidingView,
  KeyboardProvider,
  useKeyboardState,
  useReanimatedKeyboardAnimation,
  useResizeMode,
} from "react-native-keyboard-controller";
