import { Text } from "@app/minis-sdk";

// TODO(tunelot)
export const HomeScreen = () => <Text>Home</Text>;
