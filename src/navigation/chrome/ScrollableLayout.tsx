import { type ComponentRef, type ReactElement, type RefObject, useRef } from "react";
import type { ScrollViewProps, StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { FormErrorsProvider } from "@/shared/components/forms/FormErrors";
import { useScrollInHeader } from "@/shared/components/header/useScrollInHeader";
import { LargeTitle } from "@/shared/components/small-views/LargeTitle";
import { useTheme } from "@/shared/components/theme/theme";
import { BaseLayout, type BaseLayoutProps } from "./BaseLayout";
import { ScreenHeader, type ScreenHeaderOptions } from "./ScreenHeader";

export type ScrollableLayoutHandle = ComponentRef<typeof Animated.ScrollView>;

interface Props extends Omit<BaseLayoutProps, "useGutters"> {
  ref?: RefObject<ScrollableLayoutHandle | null>;
  /** Without them the stack's own header stays as it is. */
  headerOptions?: ScreenHeaderOptions;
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
  const ownRef = useRef<ScrollableLayoutHandle>(null);
  const scrollView = ref ?? ownRef;
  const { title, hasLargeTitle = false } = headerOptions ?? {};

  return (
    <>
      {headerOptions && (
        <ScreenHeader options={headerOptions} offset={hasLargeTitle ? contentOffset : undefined} />
      )}
      <BaseLayout {...layout}>
        {loading ? (
          LoadingComponent
        ) : (
          <Animated.ScrollView
            ref={scrollView}
            onScroll={animatedOnScroll}
            scrollEventThrottle={16}
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            contentContainerStyle={[
              {
                // What says that something failed stands in the middle.
                flexGrow: 1,
                paddingHorizontal: hideGutters ? 0 : spacing["screen-margin"],
                paddingBottom: Math.max(insets.bottom, tabBarHeight) + spacing["space-24"],
              },
              contentContainerStyle,
            ]}
          >
            {hasLargeTitle && <LargeTitle title={title} hideGutters={!hideGutters} />}
            <FormErrorsProvider scrollView={scrollView} contentOffset={contentOffset}>
              {children}
            </FormErrorsProvider>
          </Animated.ScrollView>
        )}
      </BaseLayout>
    </>
  );
}
