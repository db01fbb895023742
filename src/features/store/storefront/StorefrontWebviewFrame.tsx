import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { BorderRadii } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  children: ReactNode;
  loading: boolean;
  onClose: () => void;
  onGoBack: () => void;
  onShowMore: () => void;
  onGoForward: () => void;
}

const TOOLBAR_HEIGHT = 55;

const ToolbarButton = (props: Pick<IconButtonProps, "name" | "onPress" | "accessibilityLabel">) => (
  <IconButton size="l" variant="text" color="text-fixed-light" {...props} />
);

/** A store's page, with the buttons of a browser below. */
export function StorefrontWebviewFrame({
  children,
  loading,
  onClose,
  onGoBack,
  onShowMore,
  onGoForward,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const { colors } = useTheme();
  const label = (name: "Back" | "Forward" | "More" | "Close") =>
    t(`StorefrontWebview.WebviewFrame.${name}A11yLabel`);
  return (
    <Box flex={1} backgroundColor="bg-fill">
      <Box flex={1}>{children}</Box>
      <Box
        backgroundColor="text-fixed-dark"
        height={TOOLBAR_HEIGHT + bottom + BorderRadii["radius-8"]}
        justifyContent="center"
        style={{ paddingBottom: bottom }}
      >
        <ContentMarginContainer flexDirection="row" justifyContent="space-between" alignItems="center">
          <Box flexDirection="row">
            <ToolbarButton name="arrow-left" onPress={onGoBack} accessibilityLabel={label("Back")} />
            <ToolbarButton name="arrow-right" onPress={onGoForward} accessibilityLabel={label("Forward")} />
          </Box>
          {loading && <TovoSpinner size="s" color={colors["text-fixed-light"]} />}
          <Box flexDirection="row">
            <ToolbarButton name="overflow" onPress={onShowMore} accessibilityLabel={label("More")} />
            <ToolbarButton name="cross" onPress={onClose} accessibilityLabel={label("Close")} />
          </Box>
        </ContentMarginContainer>
      </Box>
    </Box>
  );
}
