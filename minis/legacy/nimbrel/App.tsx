import { Text } from "@app/minis-legacy-sdk";

// TODO(nimbrel)
export const App = () => <Text>nimbrel</Text>;
