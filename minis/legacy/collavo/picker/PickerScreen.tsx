import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const PickerScreen = () => <Text>Picker</Text>;
