import { Box, Text, useSheet } from "@app/minis-legacy-sdk";
import { useAppNavigation } from "../useAppNavigation";
import { SheetTitle } from "./SheetTitle";

const Header = () => <SheetTitle text="Error" color="highlights-dangerous" />;

/** Gives the function that leads home and says there what went wrong. */
export function useErrorSheet() {
  const navigation = useAppNavigation();
  const showSheet = useSheet();
  return (message = "Sorry, something went wrong. Please try again.") => {
    navigation.popTo("Home");
    showSheet(
      () => (
        <Box paddingHorizontal="gutter">
          <Text>{message}</Text>
        </Box>
      ),
      { HeaderComponent: Header },
    );
  };
}
