import { Text } from "@app/minis-legacy-sdk";

// TODO(torvick)
export const App = () => <Text>Torvick Virtual Try On</Text>;
