import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { useTheme } from "@/shared/components/theme/theme";
import { SearchBarWithTypeahead } from "./SearchBarWithTypeahead";

/** Covers a screen whose search input is a `FakeInput`, and takes the status bar over from it. */
export const FullScreenTypeahead = ({ onCancel }: { onCancel: () => void }) => (
  <Box zIndex={10} style={StyleSheet.absoluteFill}>
    <FocusAwareStatusBar animated barStyle={useTheme().barStyle} />
    <SearchBarWithTypeahead hideCashButton shouldShowOnMount onCancel={onCancel} />
  </Box>
);
