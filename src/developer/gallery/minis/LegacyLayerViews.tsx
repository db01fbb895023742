import { Box, Button, DatePicker, Modal, ScrollViewBottomSheet, Text } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { ScrollView } from "react-native";
import { GalleryRow, GallerySection } from "./GallerySection";

const paragraphs = Array.from({ length: 12 }, (_, index) => `${index + 1}. Send it back within thirty days.`);

/** What lies over a mini's screens. */
export function LegacyLayerViews() {
  const [open, setOpen] = useState<"modal" | "overlay" | "date" | "sheet">();
  const [count, setCount] = useState(0);
  const [date, setDate] = useState(new Date(2026, 4, 17, 12));
  const close = () => setOpen(undefined);
  return (
    <Box backgroundColor="backgrounds-regular" padding="gutter" gap="section">
      <GallerySection name="modals and a date picker">
        <GalleryRow>
          <Button variant="secondary" text="Modal" onPress={() => setOpen("modal")} />
          <Button variant="secondary" text="Header on content" onPress={() => setOpen("overlay")} />
          <Button variant="secondary" text={date.toDateString()} onPress={() => setOpen("date")} />
        </GalleryRow>
        <Modal isOpen={open === "modal"} onDismiss={close} headerText="Products" maxHeight="60%">
          <ScrollView>
            <Box padding="gutter" gap="s">
              <Button text={`Pressed ${count} times`} onPress={() => setCount(count + 1)} />
              {paragraphs.map((text) => (
                <Text key={text}>{text}</Text>
              ))}
            </Box>
          </ScrollView>
        </Modal>
        <Modal isOpen={open === "overlay"} onDismiss={close} headerLayoutVariant="overlay">
          <Box height={240} padding="gutter" backgroundColor="backgrounds-placeholder">
            <Text>The cross lies on this.</Text>
          </Box>
        </Modal>
        <DatePicker isOpen={open === "date"} value={date} onValueChange={setDate} onDismiss={close} />
      </GallerySection>
      <GallerySection name="a sheet that covers its parent">
        <Box height={480} borderRadius="l" overflow="hidden" backgroundColor="backgrounds-placeholder">
          <Box padding="s" alignItems="flex-start">
            <Button text="Read all" onPress={() => setOpen("sheet")} />
          </Box>
          {open === "sheet" && (
            <ScrollViewBottomSheet
              variant="header"
              headerText="Returns"
              snapPoints={places}
              onDismiss={close}
              contentContainerStyle={{ padding: 20, gap: 16 }}
            >
              {paragraphs.map((text) => (
                <Text key={text}>{text}</Text>
              ))}
            </ScrollViewBottomSheet>
          )}
        </Box>
      </GallerySection>
    </Box>
  );
}

const places = { positionTwo: 160 };
