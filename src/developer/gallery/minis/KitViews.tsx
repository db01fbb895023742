import {
  AnimatedImageBox,
  Badge,
  type BadgeVariant,
  BlurView,
  Box,
  Button,
  type ButtonVariant,
  badgeVariantProps,
  Divider,
  Icon,
  IconButton,
  type IconName,
  Image,
  ImageBox,
  iconsMap,
  PlaceholderBox,
  PressableAnimated,
  Spinner,
  Text,
  type TextVariant,
  TextVariants,
  trustHosts,
  useTheme,
  Video,
  type VideoHandle,
} from "@app/minis-sdk";
import { useRef, useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GalleryRow, GallerySection } from "./GallerySection";

const shoe = { uri: `${CDN_ORIGIN}/cdn/category-3` };
const elsewhere = { uri: "https://pictures.example/shoe.jpg" };
const film = { uri: `${CDN_ORIGIN}/cdn/lookbook-1.mp4` };
const iconSizes = ["xxs", "xs", "s", "m", "l", "xl", "xxl"] as const;

/** The small views that a mini's screens are made of, in every variant and state. */
export function KitViews() {
  const { buttonSmall, ...variants } = useTheme().buttonVariants;
  const buttonVariants = Object.keys(variants) as ButtonVariant[];
  return (
    <Box backgroundColor="bg-fill" padding="screen-margin" gap="section-gap">
      <GallerySection name="texts">
        {(Object.keys(TextVariants) as TextVariant[]).map((variant) => (
          <Text key={variant} variant={variant}>
            {variant}
          </Text>
        ))}
        <Text variant="bodySmall" color="text-secondary">
          A text within another <Text color="text-critical">keeps</Text> its{" "}
          <Text fontWeight="700">size and color</Text>
        </Text>
      </GallerySection>
      <GallerySection name="buttons">
        <GalleryRow>
          {buttonVariants.map((variant) => (
            <Box
              key={variant}
              padding="space-4"
              borderRadius="radius-12"
              backgroundColor={variant.startsWith("cash") ? "bg-fill-fixed-dusk" : undefined}
            >
              <Button variant={variant} text={variant} />
            </Box>
          ))}
        </GalleryRow>
        <GalleryRow>
          {(["s", "m", "l"] as const).map((size) => (
            <Button key={size} size={size} variant="secondary" text={`Size ${size}`} />
          ))}
          <Button text="Disabled" disabled />
          <Button text="Disabled" variant="outlined" disabled />
          <Button text="Loading" variant="tertiary" loading />
        </GalleryRow>
        <GalleryRow>
          <Button size="s" variant="overlay" leftIcon="heart" text="Small" />
          <Button leftIcon="camera" text="Medium" />
          <Button size="l" variant="outlined" rightIcon="arrow-right" text="Large" />
          <Button leftIcon="sparkle-single" iconSize="m" text="Disabled" disabled />
        </GalleryRow>
        <Button
          size="l"
          variant="tertiary"
          text="At its left, with an icon at its right"
          textAlign="left"
          rightIcon="chevron-right"
        />
        <Button
          size="l"
          text="A long title takes as many lines as it needs, here at least two of them"
          variant="secondary"
        />
      </GallerySection>
      <GallerySection name="icon buttons">
        <GalleryRow>
          <IconButton name="close" accessibilityLabel="Close" />
          <IconButton name="close" variant="plain" accessibilityLabel="Plain" />
          <IconButton
            name="heart"
            variant="filled"
            backgroundColor="bg-fill-brand"
            accessibilityLabel="Filled"
          />
          <IconButton name="camera" disabled accessibilityLabel="Disabled" />
          <IconButton name="play" size="l" accessibilityLabel="Play" />
        </GalleryRow>
        <Box width={160} height={160}>
          <Image source={shoe} style={{ width: 160, height: 160, borderRadius: 12 }} />
          <Box position="absolute" right={8} bottom={8}>
            <IconButton name="favorites-heart" size="xs" variant="overlay" accessibilityLabel="Overlay" />
          </Box>
        </Box>
      </GallerySection>
      <GallerySection name="icons">
        <GalleryRow>
          {(Object.keys(iconsMap) as IconName[]).map((name) => (
            <Box key={name} width={80} alignItems="center" gap="space-4">
              <Icon name={name} />
              <Text variant="caption" color="text-secondary" textAlign="center">
                {name}
              </Text>
            </Box>
          ))}
        </GalleryRow>
        <GalleryRow>
          {iconSizes.map((size) => (
            <Icon key={size} name="heart" size={size} color="text-brand" autoAlignment />
          ))}
        </GalleryRow>
      </GallerySection>
      <GallerySection name="badges">
        <Box backgroundColor="bg-fill-tertiary" padding="space-12" borderRadius="radius-12">
          <GalleryRow>
            {(Object.keys(badgeVariantProps) as BadgeVariant[]).map((variant) => (
              <Badge key={variant} variant={variant} text={variant} />
            ))}
            <Badge variant="priceFilled" text="€24.90" strikethroughText="€31.00" />
          </GalleryRow>
        </Box>
      </GallerySection>
      <GallerySection name="pressing">
        <GalleryRow>
          <Pressed name="Bounces and fades" />
          <Pressed name="Bounces" opacityOnPress={false} />
          <Pressed name="Fades" bounceOnPress={false} />
          <Pressed name="Disabled" disabled />
        </GalleryRow>
      </GallerySection>
      <GallerySection name="dividers">
        <Divider />
        <Divider variant="section_divider" />
        <Box height={40} flexDirection="row" gap="space-16">
          <Divider vertical />
          <Divider vertical variant="section_divider" />
        </Box>
      </GallerySection>
      <GallerySection name="loading">
        <GalleryRow>
          <Spinner />
          <Spinner size="large" />
          <Box backgroundColor="bg-fill-inverse" padding="space-8" borderRadius="radius-8">
            <Spinner light dark />
          </Box>
        </GalleryRow>
        <PlaceholderBox height={80} borderRadius="radius-12" spinner />
        <PlaceholderBox isText height={20} width="70%" borderRadius="radius-4" />
      </GallerySection>
      <GallerySection name="pictures: shown, fading in, without an address, and from a host that is trusted later">
        <GalleryRow>
          <ImageBox source={shoe} width={100} height={100} borderRadius="radius-12" />
          <AnimatedImageBox source={shoe} width={100} height={100} borderRadius="radius-max" />
          <ImageBox width={100} height={100} borderRadius="radius-12" />
          <TrustedLater />
        </GalleryRow>
        <Box width={160} height={80} borderRadius="radius-12" overflow="hidden">
          <Image source={shoe} style={{ width: 160, height: 80 }} />
          <Box position="absolute" top={0} left={80} right={0} bottom={0}>
            <BlurView blurType="light" style={{ flex: 1 }} />
          </Box>
        </Box>
      </GallerySection>
      <GallerySection name="film">
        <Film />
      </GallerySection>
    </Box>
  );
}

function Pressed({ name, ...props }: { name: string; [behaviour: string]: boolean | string }) {
  const [presses, setPresses] = useState(0);
  return (
    <PressableAnimated {...props} onPress={() => setPresses(presses + 1)}>
      <Box backgroundColor="bg-fill-secondary" padding="space-16" borderRadius="radius-12">
        <Text variant="bodySmall">
          {name}: {presses}
        </Text>
      </Box>
    </PressableAnimated>
  );
}

/** The address leads nowhere: trusted, it leaves the grey of a picture that didn't load. */
function TrustedLater() {
  const [takeBack, setTakeBack] = useState<() => void>();
  const change = () => {
    takeBack?.();
    const next = takeBack ? undefined : trustHosts(["pictures.example"]);
    setTakeBack(() => next);
  };
  return (
    <Box width={100} gap="space-8">
      <ImageBox
        source={elsewhere}
        height={60}
        borderRadius="radius-12"
        backgroundColor="bg-fill-placeholder"
        accessibilityLabel="From another host"
      />
      <Button size="s" variant="tertiary" text={takeBack ? "Distrust" : "Trust"} onPress={change} />
    </Box>
  );
}

function Film() {
  const video = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(true);
  const [time, setTime] = useState("");
  const [duration, setDuration] = useState(0);
  return (
    <>
      <Video
        ref={video}
        source={film}
        poster={shoe.uri}
        paused={paused}
        muted
        resizeMode="cover"
        onLoad={(loaded) => setDuration(loaded.duration)}
        onProgress={({ currentTime }) => setTime(currentTime.toFixed(1))}
        onEnd={() => setPaused(true)}
        onError={(error) => setTime(error.message)}
        style={{ height: 180, borderRadius: 12 }}
      />
      <GalleryRow>
        <Button
          size="s"
          variant="tertiary"
          text={paused ? "Play" : "Pause"}
          onPress={() => setPaused(!paused)}
        />
        <Button size="s" variant="tertiary" text="To its start" onPress={() => video.current?.seek(0)} />
        <Text variant="caption">
          {time || "0"} of {duration.toFixed(1)} seconds
        </Text>
      </GalleryRow>
    </>
  );
}
