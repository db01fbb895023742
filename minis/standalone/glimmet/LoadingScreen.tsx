import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const LoadingScreen = () => <Text>Loading</Text>;
