import type { StyleProp, ViewStyle } from "react-native";
import { Path, Svg } from "react-native-svg";
import { t } from "@/core/i18n/translator";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  width: number;
  /** Default: as the width asks for. */
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const RATIO = 80 / 18.6;

/** The wallet's name. */
export function TovoPayLogo({ width, height = width / RATIO, style }: Props) {
  const { colors } = useTheme();
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 80 18.6"
      fill="none"
      style={style}
      accessible
      accessibilityRole="image"
      accessibilityLabel={t("Pay.Name")}
    >
      <Path
        d="M3.8 1.2v7.6a4 4 0 0 0 8 0M1.2 4.8h8M23 8.8a4 4 0 1 1-8 0a4 4 0 1 1 8 0ZM25.2 4.8l3.5 8l3.5-8M41.8 8.8a4 4 0 1 1-8 0a4 4 0 1 1 8 0ZM50.200 4.800v12M58.200 8.800a4 4 0 1 1-8 0a4 4 0 1 1 8 0ZM68.600 8.800a4 4 0 1 1-8 0a4 4 0 1 1 8 0ZM68.600 4.800v8M71.400 4.800l3.500 8M78.400 4.800l-5.250 12"
        stroke={colors["text-brand"]}
        strokeWidth={2.3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
