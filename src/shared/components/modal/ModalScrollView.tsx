import type { ReactNode } from "react";
import { ScrollView, type StyleProp, type ViewStyle } from "react-native";

interface Props {
  enabled?: boolean;
  enabledWithScrollableContent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  keyboardShouldPersistTaps?: "handled" | "always";
  children: ReactNode;
}

// As high as its content: beside it, touches reach what closes the modal.
const style = { flexGrow: 0, flexShrink: 1 };

/** Lets taps reach the content while the keyboard is open, and scrolls content that does not do so itself. */
export function ModalScrollView({
  enabled,
  enabledWithScrollableContent,
  containerStyle,
  keyboardShouldPersistTaps = "handled",
  children,
}: Props) {
  if (!enabled && !enabledWithScrollableContent) return children;
  return (
    <ScrollView
      bounces={false}
      // Sideways and standing still, it does not compete with the content's own scrolling.
      horizontal={!enabled}
      scrollEnabled={enabled}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      style={style}
      contentContainerStyle={[{ flexGrow: 1 }, !enabled && { flexDirection: "column" }, containerStyle]}
    >
      {children}
    </ScrollView>
  );
}
