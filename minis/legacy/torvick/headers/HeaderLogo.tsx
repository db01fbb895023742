import { Box, Text } from "@app/minis-legacy-sdk";
import { Path, Rect, Svg } from "react-native-svg";

const LOGO_HEIGHT = 35;
const LOGO_RATIO = 1.48;

export const HeaderLogo = () => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <Box flex={1}>
      <Text accessibilityRole="header" variant="headerBold">
        Virtual try-on
      </Text>
      <Text variant="bodySmall" color="foregrounds-subdued">
        powered by Torvick
      </Text>
    </Box>
    <Logo />
  </Box>
);

/** The partner's: a hanger in the shape of a T. */
const Logo = () => (
  <Svg width={LOGO_HEIGHT * LOGO_RATIO} height={LOGO_HEIGHT} viewBox="0 0 148 100">
    <Rect width={148} height={100} rx={24} fill="#2B1B4D" />
    <Path
      d="M74 80V40M74 40C74 30 88 32 88 22S62 14 62 24M34 58C52 54 66 48 74 40C82 48 96 54 114 58"
      stroke="#FFFFFF"
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
