import { Text } from "@app/minis-legacy-sdk";

// TODO(marrowby)
export const App = () => <Text>marrowby</Text>;
