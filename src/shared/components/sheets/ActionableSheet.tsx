import { ScrollView } from "react-native";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";

type Action = Pick<ButtonProps, "variant" | "color" | "loading" | "accessibilityLabel" | "testID"> & {
  text: string;
  onPress: () => void;
};

interface ActionableSheetProps extends BoxProps {
  cta?: Action;
  dismissCta?: Action;
}

/**
 * The body of a sheet that tells something and offers one or two answers, which stay in sight when the text is long.
 * They close nothing by themselves.
 */
export const ActionableSheet = ({ children, cta, dismissCta, ...props }: ActionableSheetProps) => (
  <Box flexShrink={1} paddingTop="space-32" paddingHorizontal="screen-margin" {...props}>
    <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
      {children}
    </ScrollView>
    <Box gap="space-8">
      {cta && <ActionButton {...cta} />}
      {dismissCta && <ActionButton {...dismissCta} />}
    </Box>
  </Box>
);

const ActionButton = ({ onPress, ...action }: Action) => (
  <Button size="l" variant="primary-unbranded" {...action} onPress={() => onPress()} />
);
