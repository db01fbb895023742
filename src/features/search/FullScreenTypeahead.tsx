import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { SearchBarWithTypeahead } from "./SearchBarWithTypeahead";

/** Covers a screen whose search input is a `FakeInput`. */
export const FullScreenTypeahead = ({ onCancel }: { onCancel: () => void }) => (
  <Box zIndex={10} style={StyleSheet.absoluteFill}>
    <SearchBarWithTypeahead hideCashButton shouldShowOnMount onCancel={onCancel} />
  </Box>
);
