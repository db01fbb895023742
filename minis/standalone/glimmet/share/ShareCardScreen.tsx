import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const ShareCardScreen = () => <Text>Share.Card</Text>;
