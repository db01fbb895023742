import { type ColorToken, Text } from "@app/minis-legacy-sdk";

export const SheetTitle = ({ text, color }: { text: string; color?: ColorToken }) => (
  <Text accessibilityRole="header" variant="bodyLargeBold" color={color}>
    {text}
  </Text>
);
