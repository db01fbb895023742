import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const SearchScreen = () => <Text>Search</Text>;
