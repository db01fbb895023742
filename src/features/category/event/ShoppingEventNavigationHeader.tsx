import { StyleSheet } from "react-native";
import { type DerivedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { MOVE } from "./shoppingEventMotion";

interface Props {
  title?: string | null;
  /** The event itself has left the screen. */
  isPastEvent: DerivedValue<boolean>;
  /** It lies on the event's picture, or looks like it. */
  isFestive: boolean;
  setHeight: (height: number) => void;
}

/** The way back on the event's picture, and the event's title once that has left the screen. */
export function ShoppingEventNavigationHeader({ title, isPastEvent, isFestive, setHeight }: Props) {
  const { type } = useTheme();
  const style = useAnimatedStyle(() => ({ opacity: withTiming(isPastEvent.get() ? 1 : 0, MOVE) }));
  return (
    <AppThemeProvider forceTheme={isFestive ? "dark" : type}>
      <Box style={styles.atTop} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <ReanimatedBox backgroundColor="bg-fill" style={[StyleSheet.absoluteFill, style]} />
        <NavigationHeader
          backgroundColor="transparent"
          titleComponent={
            <ReanimatedBox style={style}>
              <Text variant="navigationTitle" numberOfLines={1} accessibilityRole="header">
                {title}
              </Text>
            </ReanimatedBox>
          }
        />
      </Box>
    </AppThemeProvider>
  );
}

const styles = StyleSheet.create({ atTop: { position: "absolute", top: 0, left: 0, right: 0 } });
