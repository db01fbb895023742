import { Text } from "@app/minis-sdk";

// TODO(tunelot)
export const AuthScreen = () => <Text>Auth</Text>;
