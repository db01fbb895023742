import { Text } from "@app/minis-sdk";

// TODO(search-image)
export const App = () => <Text>Image Search</Text>;
