import type { ReactElement } from "react";
import { StyleSheet } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { HEADER_HEIGHT, modalHeaderStatusBarHeight } from "@/shared/components/layout/metrics";
import type { ColorToken } from "@/shared/components/theme/theme";
import { BackButton } from "./BackButton";
import { CollapsingTitle } from "./CollapsingTitle";
import { FloatableIconButton, type FloatableIconButtonProps } from "./FloatableIconButton";
import { CenteredHeaderContents, type HeaderContentsProps } from "./HeaderContents";
import { HeaderSide } from "./HeaderSide";
import { useGoBack } from "./useGoBack";

type HeaderButtonDescription = Pick<
  FloatableIconButtonProps,
  "icon" | "onPress" | "accessibilityLabel" | "color" | "testID"
>;

interface HeaderProps extends Pick<HeaderContentsProps, "ellipsizeMode"> {
  title?: string;
  /** Default: a way back where there is one, unless the screen is a modal. */
  left?: readonly HeaderButtonDescription[];
  right?: readonly HeaderButtonDescription[];
  /** In place of the arrow back. */
  wayBack?: ReactElement;
  /** The screen is presented as a modal. */
  modal?: boolean;
  /** Without one the buttons are frosted, for the pictures that they may float over. */
  backgroundColor?: ColorToken;
  /** "collapsible" lies over the screen's content and follows its scrolling. */
  type?: "collapsible";
  /** How far the content has scrolled: `useScrollInHeader`. */
  offset?: SharedValue<number>;
  /** The screen draws its large title itself. */
  hideCollapsibleTitle?: boolean;
}

/** The header that a screen draws itself, in place of its stack's. */
export function Header({
  title,
  ellipsizeMode,
  left,
  right,
  wayBack,
  modal = false,
  type,
  offset,
  hideCollapsibleTitle = false,
  backgroundColor = type === "collapsible" ? "bg-fill" : undefined,
}: HeaderProps) {
  const insets = useSafeAreaInsets();
  const goBack = useGoBack();
  const titleStyle = useAnimatedStyle(() => ({
    // Only once the large title is all but gone.
    opacity: offset ? interpolate(offset.get(), [HEADER_HEIGHT / 2, HEADER_HEIGHT], [0, 1], "clamp") : 1,
  }));
  const top = (modal && modalHeaderStatusBarHeight) || insets.top;
  const isFloating = !backgroundColor;

  return (
    <Box pointerEvents="box-none" style={type === "collapsible" && styles.overContent}>
      {type === "collapsible" && !hideCollapsibleTitle && (
        <CollapsingTitle title={title} offset={offset} top={top + HEADER_HEIGHT} color={backgroundColor} />
      )}
      <Box backgroundColor={backgroundColor} pointerEvents="box-none" style={{ paddingTop: top }}>
        <CenteredHeaderContents
          title={title}
          ellipsizeMode={ellipsizeMode}
          titleAnimatedStyles={titleStyle}
          pointerEvents="box-none"
          left={
            left ? (
              <Buttons descriptions={left} isFloating={isFloating} />
            ) : (
              goBack &&
              !modal && (
                <HeaderSide paddingLeft={wayBack ? "screen-margin" : "space-12"}>
                  {wayBack ?? <BackButton onPress={goBack} floating={isFloating} />}
                </HeaderSide>
              )
            )
          }
          right={right && <Buttons descriptions={right} isFloating={isFloating} />}
        />
      </Box>
    </Box>
  );
}

interface ButtonsProps {
  descriptions: readonly HeaderButtonDescription[];
  isFloating: boolean;
}

const onBackground = { variant: "text", color: "text" } as const;

const Buttons = ({ descriptions, isFloating }: ButtonsProps) => (
  <HeaderSide paddingHorizontal={isFloating ? "screen-margin" : "space-8"}>
    {descriptions.map((button) => (
      <FloatableIconButton
        key={`right-header-button-${button.accessibilityLabel}`}
        {...(!isFloating && onBackground)}
        {...button}
      />
    ))}
  </HeaderSide>
);

const styles = StyleSheet.create({
  overContent: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1 },
});
