// An app that shows one word, built with the same tools: what Tovo's start and size are compared with.
import { registerRootComponent } from "expo";
import { Text } from "react-native";

registerRootComponent(() => <Text>Empty</Text>);
