import { Text } from "@app/minis-legacy-sdk";

// TODO(yarrowby)
export const App = () => <Text>yarrowby</Text>;
