import { Text } from "@app/minis-sdk";

// TODO(wardly)
export const CalendarScreen = () => <Text>Calendar.Home</Text>;
