import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const HomeScreen = () => <Text>Home</Text>;
