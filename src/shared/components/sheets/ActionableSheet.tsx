import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";

type Action = Pick<ButtonProps, "variant" | "loading" | "accessibilityLabel" | "testID"> & {
  text: string;
  onPress: () => void;
};

interface ActionableSheetProps extends BoxProps {
  cta?: Action;
  dismissCta?: Action;
}

/** The body of a sheet that tells something and offers one or two answers. They close nothing by themselves. */
export const ActionableSheet = ({ children, cta, dismissCta, ...props }: ActionableSheetProps) => (
  <Box paddingTop="space-32" paddingHorizontal="screen-margin" {...props}>
    {children}
    <Box gap="space-8">
      {cta && <ActionButton {...cta} />}
      {dismissCta && <ActionButton {...dismissCta} />}
    </Box>
  </Box>
);

const ActionButton = ({ onPress, ...action }: Action) => (
  <Button size="l" variant="primary-unbranded" {...action} onPress={() => onPress()} />
);
