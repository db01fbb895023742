import {
  Accordion,
  Avatar,
  Badge,
  type BadgeVariant,
  Box,
  Button,
  badgeVariantProps,
  ImageBox,
  Text,
  useSheet,
} from "@app/minis-legacy-sdk";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GalleryRow, GallerySection } from "./GallerySection";

const shoe = { uri: `${CDN_ORIGIN}/cdn/category-3` };
const missing = { uri: `${CDN_ORIGIN}/none/missing.jpg` };
const avatarSizes = ["small", "medium", "large", "extra-large"] as const;

const questions = [
  {
    title: "How long does it take?",
    isInitiallyOpen: true,
    body: <Text variant="bodySmall">Three days, and one more to the islands.</Text>,
  },
  {
    title: "What do I do with a pair that fits my left foot, but not my right one?",
    body: (
      <Text variant="bodySmall">
        Send both back within thirty days. The label is in the box; print another one if it got lost, and hand
        the box in wherever parcels are taken. We pay you back as soon as it is here.
      </Text>
    ),
  },
  { title: "Can I pay with cash?", body: <Text variant="bodySmall">No.</Text> },
];

/** The small views that only the legacy SDK has, or draws in another way. */
export const LegacyKitViews = () => (
  <Box backgroundColor="backgrounds-regular" padding="gutter" gap="section">
    <GallerySection name="sections that open one by one, and one at a time">
      <Accordion items={questions} />
      <Accordion items={questions} alwaysOpen={false} />
    </GallerySection>
    <GallerySection name="avatars: a picture, none, one that doesn't load, and one that isn't known yet">
      {avatarSizes.map((size) => (
        <GalleryRow key={size}>
          <Avatar size={size} source={shoe} title="Olive" color="shadows-soft" />
          <Avatar size={size} source={null} title="The Bright Home" />
          <Avatar size={size} source={missing} title="Olive" />
          <Avatar size={size} />
        </GalleryRow>
      ))}
      <Avatar source={shoe} title="A store with a name that needs more than one line" showTitle />
    </GallerySection>
    <GallerySection name="badges">
      <Box backgroundColor="backgrounds-placeholder" padding="xs-s" borderRadius="m">
        <GalleryRow>
          {(Object.keys(badgeVariantProps) as BadgeVariant[]).map((variant) => (
            <Badge key={variant} variant={variant} text={variant} />
          ))}
          <Badge variant="saleFilled" text="€24.90" strikethroughText="€31.00" />
        </GalleryRow>
      </Box>
    </GallerySection>
    <GallerySection name="a picture with something on it">
      <ImageBox source={shoe} height={160} borderRadius="l" justifyContent="flex-end" padding="s">
        <Text variant="sectionTitle" color="foregrounds-contrasting">
          New shoes
        </Text>
      </ImageBox>
    </GallerySection>
    <GallerySection name="sheet">
      <SheetButton />
    </GallerySection>
  </Box>
);

const Title = () => (
  <Text variant="sectionTitle" accessibilityRole="header">
    Size
  </Text>
);

function SheetButton() {
  const showSheet = useSheet();
  const open = () =>
    showSheet(
      (dismiss) => (
        <Box paddingHorizontal="gutter" gap="s">
          <Text>Header and content stand apart here by themselves.</Text>
          <Button text="Done" onPress={dismiss} />
        </Box>
      ),
      { HeaderComponent: Title },
    );
  return (
    <Button
      size="l"
      variant="tertiary"
      text="Choose a size"
      textAlign="left"
      rightIcon="chevron-right"
      onPress={open}
    />
  );
}
