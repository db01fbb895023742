import { useState } from "react";
import { Platform, View } from "react-native";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";
import { DiscountBadge } from "./DiscountBadge";

interface Props {
  title: string;
  variant: TextVariant;
  code?: string | null;
}

const LINE_HEIGHT = 22;
/** From where each platform puts a view in a text to the middle of the line. */
const DROP = Platform.select({ android: 8, ios: 5, default: 0 });

export function BaseCardTitle({ title, variant, code }: Props) {
  const [lineHeight, setLineHeight] = useState(LINE_HEIGHT);
  if (!code) {
    return (
      <Text variant={variant} color="text-fixed-light">
        {title}
      </Text>
    );
  }
  return (
    <Text
      variant={variant}
      color="text-fixed-light"
      accessibilityLabel={`${title} ${code}`}
      onTextLayout={({ nativeEvent }) => setLineHeight(nativeEvent.lines[0]?.height || LINE_HEIGHT)}
    >
      {title}{" "}
      <View style={{ height: lineHeight, justifyContent: "center", transform: [{ translateY: DROP }] }}>
        <DiscountBadge text={code} maxLength={16} />
      </View>{" "}
    </Text>
  );
}
