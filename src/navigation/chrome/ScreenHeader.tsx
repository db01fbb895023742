import { type ReactElement, useLayoutEffect } from "react";
import { useWindowDimensions } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BackButton } from "@/shared/components/header/BackButton";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import type { HeaderAction } from "./HeaderActions";
import { HEADER_BUTTON_SIZE, type HeaderButtonProps } from "./HeaderButton";
import { HeaderStart } from "./HeaderLeftButtons";
import { useSetHeaderActions } from "./useSetHeaderActions";

export interface ScreenHeaderOptions {
  title?: string;
  /** What is read for the title. */
  accessibilityLabel?: string;
  /** In the title's place. */
  headerTitleComponent?: ReactElement;
  /** The title stands large above the content, and moves into the header as that scrolls away. */
  hasLargeTitle?: boolean;
  /** Sets the header off from what lies below it. */
  hasLine?: boolean;
  /** Default: a way back where there is one. */
  leftButtonProps?: readonly HeaderButtonProps[];
  rightActions?: readonly HeaderAction[];
}

interface Props {
  options: ScreenHeaderOptions;
  /** How far a large title has scrolled away. */
  offset?: SharedValue<number>;
}

/** Fills the stack's header over a screen; draws nothing where it stands. What no stack holds, such as the cart, has none. */
export function ScreenHeader({ options, offset }: Props) {
  const navigation = useTovoNavigation();
  const goBack = useGoBack();
  const { title, accessibilityLabel, headerTitleComponent, hasLine, leftButtonProps, rightActions } = options;
  const hasBackButton = goBack !== undefined && !leftButtonProps;
  const buttonsBeside = Math.max(1, rightActions?.length ?? 0);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      title,
      headerTitle: () =>
        headerTitleComponent ?? (
          <Title
            text={title}
            accessibilityLabel={accessibilityLabel}
            offset={offset}
            buttonsBeside={buttonsBeside}
          />
        ),
      ...(hasLine && { headerShadowVisible: true }),
      ...(hasBackButton && {
        headerLeft: () => (
          <HeaderStart>
            <BackButton onPress={navigation.goBack} />
          </HeaderStart>
        ),
      }),
    });
  }, [
    navigation,
    title,
    accessibilityLabel,
    headerTitleComponent,
    offset,
    hasLine,
    hasBackButton,
    buttonsBeside,
  ]);

  useSetHeaderActions({ rightActions, customLeftButton: leftButtonProps });
  return null;
}

interface TitleProps {
  text?: string;
  accessibilityLabel?: string;
  /** How far the large title has scrolled away. */
  offset?: SharedValue<number>;
  /** At the end that has more of them. */
  buttonsBeside: number;
}

function Title({ text, accessibilityLabel, offset, buttonsBeside }: TitleProps) {
  const style = useAnimatedStyle(() => ({
    opacity: offset ? interpolate(offset.get(), [HEADER_HEIGHT / 2, HEADER_HEIGHT], [0, 1], "clamp") : 1,
  }));
  // It stands in the middle of the header, which leaves room for a single button at each end.
  const maxWidth =
    useWindowDimensions().width - 2 * (Spacing["screen-margin"] + buttonsBeside * HEADER_BUTTON_SIZE);
  return (
    <ReanimatedBox style={[style, { maxWidth }]}>
      <Text
        variant="navigationTitle"
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        accessibilityRole={text ? "header" : undefined}
        accessibilityLabel={accessibilityLabel}
      >
        {text}
      </Text>
    </ReanimatedBox>
  );
}
