import { Text } from "@app/minis-sdk";

// TODO(voxiban)
export const ProductSelectionScreen = () => <Text>ProductSelection</Text>;
