import {
  Box,
  Button,
  Divider,
  Icon,
  Image,
  SafeAreaView,
  Text,
  Touchable,
  useImagePicker,
  useMinisDimensions,
  useShare,
  useTheme,
} from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { ScrollView } from "react-native";
import type { Screens } from "./App";
import { DOCUMENTATION } from "./documentation";

/** Whoever changes their mind, or has no camera, stays where they are. */
const ignore = () => undefined;

export function NativeFeaturesScreen({
  navigation,
}: NativeStackScreenProps<Screens, "GettingStarted.NativeFeatures">) {
  const { colors } = useTheme();
  const { width, height } = useMinisDimensions();
  const { openCamera, openPicker } = useImagePicker();
  const { share } = useShare();
  const [picture, setPicture] = useState<string>();
  const show = (photo: Promise<{ path: string }>) => photo.then(({ path }) => setPicture(path), ignore);

  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: colors["backgrounds-regular"] }}>
      <ScrollView>
        <Box paddingHorizontal="gutter">
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Navigate back"
            hitSlop={12}
            onPress={navigation.goBack}
            style={{ alignSelf: "flex-start" }}
          >
            <Box marginTop="xs">
              <Icon name="arrow-left" />
            </Box>
          </Touchable>
          <Text variant="heroBold" maxFontSizeMultiplier={1.3} marginTop="xs" marginBottom="s">
            Unlock Native Capabilities
          </Text>
          <Text variant="subtitle" marginBottom="s">
            Let's explore the native capabilities your Tovo Mini can access.
          </Text>
          <Button text="Camera access" onPress={() => void show(openCamera({}))} />
          <Text variant="bodySmall" marginTop="xs">
            Run this Mini on a real device to access the camera.
          </Text>
          <Box marginVertical="s">
            <Button text="Gallery access" variant="secondary" onPress={() => void show(openPicker({}))} />
          </Box>
          {picture && (
            <Box width={100} height={100} marginBottom="s" overflow="hidden" style={{ borderRadius: 10 }}>
              <Image source={{ uri: picture }} style={{ width: 100, height: 100 }} />
            </Box>
          )}
          <Button
            text="Share sheet"
            variant="tertiary"
            onPress={() => void share({ url: DOCUMENTATION, title: "title" }).catch(ignore)}
          />
          <Divider marginVertical="s" />
          <Text variant="subtitle" marginBottom="s">
            Use some of our built-in APIs
          </Text>
          <Text>Screen height: {height}</Text>
          <Text>Screen width: {width}</Text>
          <Divider marginVertical="s" />
          <Text marginBottom="s">
            We look forward to seeing what you build! Check out the documentation at
          </Text>
          <Text marginBottom="s">{DOCUMENTATION}</Text>
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}
