import { Box, Text } from "@app/minis-legacy-sdk";
import { StatusBar } from "react-native";

/** The mini lives in the product's page alone. */
export const App = () => (
  <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="backgrounds-regular">
    <StatusBar barStyle="dark-content" />
    <Text>Fill in the blank</Text>
  </Box>
);
