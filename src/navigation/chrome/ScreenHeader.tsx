import { type ReactElement, useLayoutEffect } from "react";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BackButton } from "@/shared/components/header/BackButton";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import type { HeaderAction } from "./HeaderActions";
import type { HeaderButtonProps } from "./HeaderButton";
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
  const { title, accessibilityLabel, headerTitleComponent, leftButtonProps, rightActions } = options;
  const hasBackButton = goBack !== undefined && !leftButtonProps;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      title,
      headerTitle: () =>
        headerTitleComponent ?? (
          <Title text={title} accessibilityLabel={accessibilityLabel} offset={offset} />
        ),
      ...(hasBackButton && {
        headerLeft: () => (
          <HeaderStart>
            <BackButton onPress={navigation.goBack} />
          </HeaderStart>
        ),
      }),
    });
  }, [navigation, title, accessibilityLabel, headerTitleComponent, offset, hasBackButton]);

  useSetHeaderActions({ rightActions, customLeftButton: leftButtonProps });
  return null;
}

interface TitleProps {
  text?: string;
  accessibilityLabel?: string;
  /** How far the large title has scrolled away. */
  offset?: SharedValue<number>;
}

function Title({ text, accessibilityLabel, offset }: TitleProps) {
  const style = useAnimatedStyle(() => ({
    opacity: offset ? interpolate(offset.get(), [HEADER_HEIGHT / 2, HEADER_HEIGHT], [0, 1], "clamp") : 1,
  }));
  return (
    <ReanimatedBox style={style}>
      <Text
        variant="navigationTitle"
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        accessibilityRole="header"
        accessibilityLabel={accessibilityLabel}
      >
        {text}
      </Text>
    </ReanimatedBox>
  );
}
