import { Text } from "@app/minis-legacy-sdk";

// TODO(ebbick)
export const App = () => <Text>ebbick</Text>;
