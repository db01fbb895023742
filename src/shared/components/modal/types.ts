import type { ReactNode } from "react";
import type { GestureResponderEvent, StyleProp, ViewStyle } from "react-native";

/**
 * Can be handed straight to `onPress`: only `false` closes without animation. Answers false for a modal that closes
 * already, so that the second tap of a double tap does nothing: `if (dismissModal()) send()`.
 */
export type DismissModal = (withAnimation?: boolean | GestureResponderEvent) => boolean;

export type RenderModal = (dismissModal: DismissModal) => ReactNode;

export interface ModalOptions {
  /** The same for all modals of one `useSheet`. */
  modalId?: string;
  /** Default "slide". */
  animationType?: "slide" | "fade" | "fadeAndSlide";
  /** Default true. */
  withAnimation?: boolean;
  /** Of the area over the whole screen in which the content stands, by default at the bottom. */
  containerStyle?: StyleProp<ViewStyle>;
  /** These four only listen: the modal closes by itself. */
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  onSwipeDismiss?: () => void;
  /** In place of `onSwipeDismiss`, where the swipe closes an open keyboard, too. */
  onSwipeDismissWithKeyboard?: () => void;
  /** Runs once, when the modal has gone, whatever closed it. */
  onDismiss?: () => void;
  /** The content rises with the keyboard and scrolls. */
  avoidKeyboard?: boolean;
  /** The same for content that scrolls by itself. */
  avoidKeyboardWithScrollableContent?: boolean;
  keyboardShouldPersistTaps?: "handled" | "always";
  /**
   * A press beside the modal first closes an open keyboard and leaves the modal. With this it is up to the caller,
   * who gets the function that closes both.
   */
  onBackdropKeyboardDismiss?: (closeBoth: () => void) => void;
  /** The content is as high as `useSetModalHeight` says. */
  useContentHeightFromContext?: boolean;
}
