import { View } from "react-native";
import { Touchable } from "./Touchable";
import type { TouchableProps } from "./types";

/** Pressable when `onPress` is given; otherwise a plain view with the same style and label. */
export function ConditionalTouchable(props: TouchableProps) {
  if (props.onPress) return <Touchable {...props} />;
  const { children, style, testID, accessibilityLabel, onLayout } = props;
  if (!style && !testID && !accessibilityLabel && !onLayout) return children;
  return (
    <View
      style={style}
      testID={testID}
      accessible={accessibilityLabel ? true : undefined}
      accessibilityLabel={accessibilityLabel}
      onLayout={onLayout}
    >
      {children}
    </View>
  );
}
