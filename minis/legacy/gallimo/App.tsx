import { Text } from "@app/minis-legacy-sdk";

// TODO(gallimo)
export const App = () => <Text>gallimo</Text>;
