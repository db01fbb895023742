import { Text } from "@app/minis-sdk";

// TODO(wardly)
export const UploadConfirmationScreen = () => <Text>Calendar.UploadConfirmation</Text>;
