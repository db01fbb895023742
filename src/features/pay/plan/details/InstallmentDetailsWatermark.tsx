import { Circle, Svg, Text as SvgText } from "react-native-svg";
import { t } from "@/core/i18n/translator";
import { TovoPayLogo } from "@/features/pay/TovoPayLogo";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

interface Props extends BoxProps {
  affirmPartnershipPretext?: string;
  monochromeLogo?: boolean;
}

/** Whose plan it is: the wallet's, with the lender's money. @noUseSignals */
export function InstallmentDetailsWatermark({
  affirmPartnershipPretext,
  monochromeLogo = false,
  ...props
}: Props) {
  return (
    <Box alignItems="center" {...props}>
      <TovoPayLogo width={103} height={24} />
      <HStack alignItems="center" justifyContent="center" flexWrap="wrap" paddingTop="space-4">
        <Text variant="caption" color="text-secondary" marginRight="space-4">
          {affirmPartnershipPretext ?? t("Pay.InstallmentsDetails.PartneredWith")}
        </Text>
        <LenderLogo isMonochrome={monochromeLogo} />
      </HStack>
    </Box>
  );
}

function LenderLogo({ isMonochrome }: { isMonochrome: boolean }) {
  const { colors } = useTheme();
  // As large as the text before it.
  const height = useAccessibleSize(22);
  return (
    <Svg
      width={(height * 40) / 22}
      height={height}
      viewBox="0 0 40 22"
      accessible
      accessibilityRole="image"
      accessibilityLabel={t("Pay.InstallmentsDetails.Lender.Name")}
    >
      <SvgText x={0} y={15.5} fill={colors.text} fontSize={12} fontWeight="700" fontFamily="sans-serif">
        {t("Pay.InstallmentsDetails.Lender.Name")}
      </SvgText>
      <Circle cx={38.2} cy={14.3} r={1.5} fill={colors[isMonochrome ? "text" : "text-brand"]} />
    </Svg>
  );
}
