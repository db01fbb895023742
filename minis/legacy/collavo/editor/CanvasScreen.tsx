import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const CanvasScreen = () => <Text>Canvas</Text>;
