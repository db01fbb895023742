export {
  KeyboardAvoidingView,
  KeyboardProvider,
  useKeyboardState,
  useReanimatedKeyboardAnimation,
} from "react-native-keyboard-controller";
