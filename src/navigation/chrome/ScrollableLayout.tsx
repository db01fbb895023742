import { type ComponentRef, type ReactElement, type Ref, useLayoutEffect } from "react";
import type { ScrollViewProps, StyleProp, ViewStyle } from "react-native";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BackButton } from "@/shared/components/header/BackButton";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { useScrollInHeader } from "@/shared/components/header/useScrollInHeader";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { LargeTitle } from "@/shared/components/small-views/LargeTitle";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { BaseLayout, type BaseLayoutProps } from "./BaseLayout";
import type { HeaderAction } from "./HeaderActions";
import type { HeaderButtonProps } from "./HeaderButton";
import { HeaderStart } from "./HeaderLeftButtons";
import { useSetHeaderActions } from "./useSetHeaderActions";

interface HeaderOptions {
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

interface Props extends Omit<BaseLayoutProps, "useGutters"> {
  ref?: Ref<ComponentRef<typeof Animated.ScrollView>>;
  /** Without them the stack's own header stays as it is. */
  headerOptions?: HeaderOptions;
  contentContainerStyle?: StyleProp<ViewStyle>;
  keyboardShouldPersistTaps?: ScrollViewProps["keyboardShouldPersistTaps"];
  /** Shows `LoadingComponent` in place of the content. */
  loading?: boolean;
  LoadingComponent?: ReactElement;
  /** The content reaches the sides. */
  hideGutters?: boolean;
}

/** The body of a screen whose content scrolls as a whole, and its header. */
export function ScrollableLayout({
  ref,
  headerOptions,
  contentContainerStyle,
  keyboardShouldPersistTaps,
  loading = false,
  LoadingComponent,
  hideGutters = false,
  children,
  ...layout
}: Props) {
  const { spacing } = useTheme();
  const insets = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  const { contentOffset, animatedOnScroll } = useScrollInHeader();
  const { title, hasLargeTitle = false } = headerOptions ?? {};
  useHeader(headerOptions, hasLargeTitle ? contentOffset : undefined);

  return (
    <BaseLayout {...layout}>
      {loading ? (
        LoadingComponent
      ) : (
        <Animated.ScrollView
          ref={ref}
          onScroll={animatedOnScroll}
          scrollEventThrottle={16}
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          contentContainerStyle={[
            {
              paddingHorizontal: hideGutters ? 0 : spacing["screen-margin"],
              paddingBottom: Math.max(insets.bottom, tabBarHeight) + spacing["space-24"],
            },
            contentContainerStyle,
          ]}
        >
          {hasLargeTitle && <LargeTitle title={title} hideGutters={!hideGutters} />}
          {children}
        </Animated.ScrollView>
      )}
    </BaseLayout>
  );
}

function useHeader(options: HeaderOptions | undefined, offset: SharedValue<number> | undefined) {
  const navigation = useTovoNavigation();
  const goBack = useGoBack();
  const hasHeader = options !== undefined;
  const { title, accessibilityLabel, headerTitleComponent, leftButtonProps, rightActions } = options ?? {};
  const hasBackButton = goBack !== undefined && !leftButtonProps;

  useLayoutEffect(() => {
    if (!hasHeader) return;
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
  }, [navigation, hasHeader, title, accessibilityLabel, headerTitleComponent, offset, hasBackButton]);

  useSetHeaderActions({ rightActions, customLeftButton: leftButtonProps });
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
