import { useContext } from "react";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ButtonVariant } from "@/shared/components/theme/theme";
import { DismissSheetContext } from "./sheetContext";
import { useOptionRowStyles } from "./useOptionRowStyles";

interface SheetFooterButton extends Omit<ButtonProps, "onPress"> {
  onPress?: () => void;
  /** Closes the sheet. The button then acts, unless the sheet was closing already. */
  dismissModalOnPress?: boolean;
  /** There is nothing to do for it now, such as no filter to reset. */
  inactive?: boolean;
}

export interface SheetFooterProps {
  primaryButton?: SheetFooterButton;
  secondaryButton?: SheetFooterButton;
  containerProps?: BoxProps;
  supportingCaption?: string;
}

/** The buttons share a row; with very large text the primary one stands above the other. */
export function SheetFooter({
  primaryButton,
  secondaryButton,
  containerProps,
  supportingCaption,
}: SheetFooterProps) {
  const { footerStyles } = useOptionRowStyles();
  const { isAccessibleFontScale } = useTextScaleSettings();

  return (
    <Box paddingTop={footerStyles.containerPaddingTop} paddingHorizontal="screen-margin" {...containerProps}>
      {!!supportingCaption && (
        <Text variant="caption" color="text-tertiary" textAlign="center" marginBottom="space-12">
          {supportingCaption}
        </Text>
      )}
      {(primaryButton || secondaryButton) && (
        <Box
          flexDirection={isAccessibleFontScale ? "column-reverse" : "row"}
          gap={footerStyles.buttonMarginBottom ?? "space-8"}
          minHeight={footerStyles.containerMinHeight}
        >
          {secondaryButton && <FooterButton defaultVariant="outlined" {...secondaryButton} />}
          {primaryButton && <FooterButton defaultVariant="primary" {...primaryButton} />}
        </Box>
      )}
    </Box>
  );
}

function FooterButton({
  defaultVariant,
  dismissModalOnPress,
  inactive,
  onPress,
  containerStyle,
  ...button
}: SheetFooterButton & { defaultVariant: ButtonVariant }) {
  const dismissSheet = useContext(DismissSheetContext);
  const { isAccessibleFontScale } = useTextScaleSettings();
  const press = () => {
    if (dismissModalOnPress && dismissSheet() === false) return;
    onPress?.();
  };
  return (
    <Button
      size="l"
      variant={defaultVariant}
      disabled={inactive}
      {...button}
      onPress={press}
      containerStyle={[!isAccessibleFontScale && { flex: 1 }, containerStyle]}
    />
  );
}
