/*
 * Shows a title with an optional text, picture and button, all of which do the same when pressed.
 * DefaultCard adds the block's wrapper and opens the mini, while DefaultCardView only draws and
 * leaves the press to whoever passes onPress. That split lets the same card be used where a press
 * should do something else.
 */
import { Button, PressableAnimated, Text } from "@app/minis-sdk";
import { useWindowDimensions } from "react-native";
import { ImageBox } from "../../basics/ImageBox";
import { resizeImage } from "../../basics/resizeImage";
import { useExtensionTovoActions } from "../../bridge/useTovoActions";
import { ExtensionProviders } from "../ExtensionProviders";

interface DefaultCardProps {
  title: string;
  text?: string | null;
  image?: { url: string } | null;
  /** Of the button. */
  actionText?: string | null;
}

/** A few words and a picture that open the mini. */
export function DefaultCard(props: DefaultCardProps) {
  const { openMiniViewer } = useExtensionTovoActions();
  return (
    <ExtensionProviders>
      <DefaultCardView {...props} onPress={() => void openMiniViewer()} />
    </ExtensionProviders>
  );
}

interface ViewProps extends DefaultCardProps {
  onPress: () => void;
}

/**
 * Empty or null texts leave out their element together with its margin, so no gap remains.
 */
export function DefaultCardView({ title, text, image, actionText, onPress }: ViewProps) {
  // The window's width sets the size at which the picture is requested. Its height follows from
  // the ratio: 312 points wide gives 100 high.
  const { width } = useWindowDimensions();
  return (
    <PressableAnimated isListItem onPress={onPress}>
      <Text variant="subtitle" numberOfLines={1} ellipsizeMode="tail" marginBottom="xs">
        {title}
      </Text>
      {!!text && (
        <Text variant="bodySmall" numberOfLines={2} ellipsizeMode="tail" marginBottom="xs-s">
          {text}
        </Text>
      )}
      {image && (
        <ImageBox
          source={{ uri: resizeImage(image.url, width) }}
          width="100%"
          aspectRatio={3.12}
          borderRadius="m"
          marginBottom="xs-s"
          backgroundColor="backgrounds-placeholder"
        />
      )}
      {!!actionText && <Button variant="secondary" size="l" text={actionText} onPress={onPress} />}
    </PressableAnimated>
  );
}
