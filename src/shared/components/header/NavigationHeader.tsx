import type { ReactElement, ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { BottomSheetHandle } from "@/shared/components/sheets/BottomSheetHandle";
import { useInSheet } from "@/shared/components/sheets/sheetContext";
import type { ColorToken } from "@/shared/components/theme/theme";
import { BackButton } from "./BackButton";
import { CenteredHeaderContents, LeftAlignedHeaderContents } from "./HeaderContents";
import { HeaderSide } from "./HeaderSide";
import { useGoBack } from "./useGoBack";

interface NavigationHeaderProps extends Omit<BoxProps, "children"> {
  titleComponent?: ReactElement;
  /** Default "left". */
  titleAlignment?: "left" | "center";
  rightElements?: ReactNode;
  /** In place of the arrow back. */
  wayBack?: ReactElement;
  /** Default "bg-fill". */
  backgroundColor?: ColorToken;
  /** Within a sheet the header has the sheet's handle, unless it is hidden. */
  hideHandle?: boolean;
}

/** The header of a stack's screen, with a way back where there is one. */
export function NavigationHeader({
  titleComponent,
  titleAlignment = "left",
  rightElements,
  wayBack,
  backgroundColor = "bg-fill",
  hideHandle = false,
  ...props
}: NavigationHeaderProps) {
  const insets = useSafeAreaInsets();
  const isInSheet = useInSheet();
  const goBack = useGoBack();
  const Contents = titleAlignment === "center" ? CenteredHeaderContents : LeftAlignedHeaderContents;

  return (
    <Box
      backgroundColor={backgroundColor}
      {...props}
      style={[{ paddingTop: isInSheet ? 0 : insets.top }, props.style]}
    >
      {isInSheet && !hideHandle && <BottomSheetHandle />}
      <Contents
        title={titleComponent}
        left={
          goBack && (
            <HeaderSide paddingLeft={wayBack ? "screen-margin" : "space-12"}>
              {wayBack ?? <BackButton onPress={goBack} />}
            </HeaderSide>
          )
        }
        right={rightElements && <HeaderSide paddingRight="screen-margin">{rightElements}</HeaderSide>}
      />
    </Box>
  );
}
