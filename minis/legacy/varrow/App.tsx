import { Text } from "@app/minis-legacy-sdk";

// TODO(varrow)
export const App = () => <Text>varrow</Text>;
