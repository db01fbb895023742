import { Text } from "@app/minis-legacy-sdk";

// TODO(tressik)
export const App = () => <Text>tressik</Text>;
