import { Text } from "@app/minis-legacy-sdk";

// TODO(ilvern)
export const App = () => <Text>Size and fit</Text>;
