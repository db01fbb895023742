/*
 * Shows sheets and modals of the minis' SDK, some as buttons that open them and some parts, such
 * as the close buttons and a header, standing in the page. `SheetButton` and `ModalButtons` get an
 * opening function from a hook and call it on press with a function that draws the content. That
 * function receives `dismissModal`, which the content's own button calls to close it again.
 */
import {
  Box,
  Button,
  ModalProvider,
  SheetCloseButton,
  SheetHeader,
  type SheetOptions,
  Text,
  useModal,
  useSheet,
} from "@app/minis-sdk";
import { GalleryRow, GallerySection } from "./GallerySection";

/**
 * Passed by reference as `HeaderComponent`, so the sheet draws it itself.
 */
const Title = () => (
  <Text variant="sectionTitle" accessibilityRole="header">
    A title
  </Text>
);

/** What lies over a mini's screens. */
export const SheetViews = () => (
  <Box backgroundColor="bg-fill" padding="screen-margin" gap="section-gap">
    <GallerySection name="sheets">
      <GalleryRow>
        <SheetButton text="Sheet" HeaderComponent={Title} />
        <SheetButton text="Without a header" showCloseButton={false} />
        <SheetButton text="Not to be swiped" HeaderComponent={Title} swipeToDismiss={false} gap="space-16" />
        <SheetButton
          text="To the edges"
          backgroundColor="bg-fill-secondary"
          containerStyle={{ marginHorizontal: 0, marginBottom: 0, borderRadius: 0 }}
        />
      </GalleryRow>
      <GalleryRow>
        <SheetCloseButton accessibilityLabel="Close" />
        <Box padding="space-12" borderRadius="radius-8" backgroundColor="bg-fill-brand">
          <SheetCloseButton variant="overlay" touchDiameter={32} accessibilityLabel="Close" />
        </Box>
      </GalleryRow>
      <Box marginHorizontal="-screen-margin">
        <SheetHeader headerText="A header with a title that takes two lines" onPressClose={() => undefined} />
      </Box>
    </GallerySection>
    <GallerySection name="modals, within the mini and over all">
      <GalleryRow>
        <ModalButtons />
        <ModalProvider presentInsideNativeModal>
          <SheetButton text="Over all" HeaderComponent={Title} />
        </ModalProvider>
      </GalleryRow>
    </GallerySection>
  </Box>
);

/**
 * The content holds another `SheetButton` with the same options, so sheets can be piled up as high
 * as one likes. This doesn't recurse without end, because the inner button draws its own content
 * only once it is pressed. `text` is taken out first, and `options` then holds nothing but what
 * the sheet is to receive.
 */
function SheetButton({ text, ...options }: SheetOptions & { text: string }) {
  // Called in the button and not in `SheetViews`, so that the hook of the “Over all” button runs
  // beneath the `ModalProvider` around it.
  const showSheet = useSheet();
  const open = () =>
    showSheet(
      (dismissModal) => (
        <Box padding="screen-margin" gap="space-16">
          <Text>Its content is as high as it needs, and what is behind it stays where it is.</Text>
          <Button text="Done" onPress={dismissModal} />
          <SheetButton text="One more" {...options} />
        </Box>
      ),
      options,
    );
  return <Button size="s" variant="tertiary" text={text} onPress={open} />;
}

function ModalButtons() {
  const showModal = useModal();
  // `as const` keeps the two names as literal types instead of plain strings. The result is an
  // array without a wrapper, which is why its buttons need keys.
  return (["slide", "fade"] as const).map((animationType) => (
    <Button
      key={animationType}
      size="s"
      variant="tertiary"
      text={`Modal: ${animationType}`}
      onPress={() =>
        showModal(
          (dismissModal) => (
            <Box
              margin="space-32"
              padding="space-24"
              gap="space-16"
              borderRadius="radius-16"
              backgroundColor="bg-fill"
            >
              <Text>Anything can be a modal.</Text>
              <Button text="Close" onPress={dismissModal} />
            </Box>
          ),
          { animationType, canDragUp: true, containerStyle: { justifyContent: "center" } },
        )
      }
    />
  ));
}
