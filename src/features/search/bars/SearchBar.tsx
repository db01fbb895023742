import type { ReactNode } from "react";
import { Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";

interface Props {
  /** Points above the row, such as those of the status bar. */
  insetTop?: number;
  /** Without it there is no button to cancel. */
  onCancel?: () => void;
  /** Stands at the end of the row. */
  rightElement?: ReactNode;
  /** The search input. */
  children: ReactNode;
}

const PADDING_TOP = Platform.OS === "android" ? 8 : 4;

/** A search input across the screen, with the button that ends the search. */
export const SearchBar = ({ insetTop = 0, onCancel, rightElement, children }: Props) => (
  <HStack
    alignItems="center"
    gap="space-8"
    paddingHorizontal="screen-margin"
    paddingBottom="space-8"
    style={{ paddingTop: PADDING_TOP + insetTop }}
  >
    <Box flex={1}>{children}</Box>
    {onCancel && <TextButton onPress={onCancel}>{t("Search.Cancel")}</TextButton>}
    {rightElement}
  </HStack>
);
