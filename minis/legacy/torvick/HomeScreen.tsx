/*
 * Shows the product's pictures and title, and offers two ways on: a selfie, through a sheet, or an
 * avatar, on a screen of its own. The picture chosen here goes into the shared context, where it
 * stays when the user moves on. A product with several pictures gets a row to swipe through, and
 * one with a single picture or none gets a plain box.
 */
import {
  Box,
  ImageBox,
  ImageMultipleChoice,
  resizeImage,
  Spacing,
  Text,
  useMinisDimensions,
} from "@app/minis-legacy-sdk";
import { ScrollView } from "react-native";
import { useAppContext } from "./AppContextProvider";
import { HeaderLogo } from "./headers/HeaderLogo";
import { AVATAR_ICON, SELFIE_ICON } from "./icons";
import { LargeButton } from "./sheets/LargeButton";
import { useSelfieSheet } from "./sheets/useSelfieSheet";
import { useAppNavigation } from "./useAppNavigation";
import { useGetProductImages, useProductTitle } from "./useProduct";

export function HomeScreen() {
  const navigation = useAppNavigation();
  const openSelfieSheet = useSelfieSheet();
  const { selectedImageAndId, setSelectedImageAndId } = useAppContext();
  // Sizes both forms: the single picture is requested at this width, while those in the row are
  // narrower by the paddings and by the strip left for the next one.
  const { width } = useMinisDimensions();
  const images = useGetProductImages();
  const title = useProductTitle();
  // At 0 or 1 pictures there is nothing to choose. With 0 the box has no source, but its minimum
  // height keeps its place.
  const hasChoice = images.length > 1;
  // Part of the next picture shows that there is one.
  const imageSize = width - 2 * Spacing.m - 2 * Spacing.s - 2 - Spacing.xxl;
  // flexGrow lets short content fill the scroll view and be centred, while taller content still
  // scrolls.
  return (
    <Box flex={1} padding="gutter" gap="s">
      <HeaderLogo />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: "center" }}>
        {hasChoice ? (
          // By itself the row would take all of the height.
          <Box>
            <ImageMultipleChoice
              snap
              imageSize={imageSize}
              choices={images.map(({ index, id, imageUrl }) => ({
                label: `Option ${index + 1}`,
                value: id,
                imageUrl,
              }))}
              selectedIndexes={[selectedImageAndId.index]}
              onChoiceSelected={(index) => {
                // Looked up by position in the list, while the row's selection is read from the
                // picture's own index. The two must agree, or another picture than the pressed one
                // would be marked.
                const image = images[index];
                if (image) setSelectedImageAndId(image);
              }}
            />
          </Box>
        ) : (
          <ImageBox
            source={images[0]?.imageUrl ? { uri: resizeImage(images[0].imageUrl, width) } : undefined}
            flex={1}
            minHeight={240}
            borderRadius="l"
          />
        )}
        <Text variant="headerNormal" textAlign="center" marginTop={hasChoice ? "none" : "s"}>
          {title}
        </Text>
      </ScrollView>
      <Box gap="xs">
        <LargeButton text="Use a selfie" leftIcon={SELFIE_ICON} onPress={openSelfieSheet} />
        <LargeButton
          text="Use an avatar"
          leftIcon={AVATAR_ICON}
          onPress={() => navigation.navigate("Avatar")}
        />
      </Box>
    </Box>
  );
}
