import { Button, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";

interface Props {
  displayName: string | null;
  onLogout: () => void;
}

/** Within a sheet. */
export const LogoutModal = ({ displayName, onLogout }: Props) => (
  <View style={styles.content}>
    <Text variant="sectionTitle" accessibilityRole="header">
      Disconnect Spotify?
    </Text>
    <Text>
      {displayName
        ? `You are connected as ${displayName}. Your artists go, and you can connect again at any time.`
        : "Your artists go, and you can connect again at any time."}
    </Text>
    <Button text="Disconnect" size="l" onPress={onLogout} />
  </View>
);

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 20 } });
