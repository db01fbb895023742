import { Text } from "@app/minis-legacy-sdk";

// TODO(tavrid)
export const App = () => <Text>tavrid</Text>;
