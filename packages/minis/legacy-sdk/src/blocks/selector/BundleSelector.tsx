/*
 * Lists the parts of a bundle as rows that open a sheet of options, with a shelf of the chosen
 * pictures above them where there are pictures for all. It keeps no choice itself: the items carry
 * it in their selected flags, and a change goes to the parent as a new list, which has to come
 * back as items to be seen. An effect makes the first choices when items change, and the sheet
 * sends the later ones by title.
 */
import { PressableAnimated, Selector, Shelf, Text, VariantOptionsModalView } from "@app/minis-sdk";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "../../layers/useSheet";
import { ScreenWidthContainer } from "../../products/ScreenWidthContainer";
import { ExtensionProviders } from "../ExtensionProviders";
import { ImageCard } from "./ImageCard";
import {
  applySelection,
  type BundleSelectorItem,
  type BundleSelectorOption,
  bundleSelectorOptionsToPickerOptions,
  extractImageKey,
  findSelectedOption,
  selectFirstOptions,
  shouldShowImages,
} from "./selection";

interface BundleSelectorProps {
  /** All parts of the bundle. */
  items: readonly BundleSelectorItem[];
  /** Gets them with the new choice. The first choice of each part is made without the shopper. */
  onChange: (items: BundleSelectorItem[]) => void;
  onPressImage?: (item: BundleSelectorItem, option: BundleSelectorOption) => void;
}

/** What a bundle is made of, with a choice for each part. */
export function BundleSelector({ items, onChange, onPressImage }: BundleSelectorProps) {
  const showSheet = useSheet();
  const { send } = useActions(() => ({
    selectFirst(all: typeof items) {
      // Undefined when each part has a choice already or some part can't get one. This ends the
      // circle in which onChange brings new items and new items run the effect again.
      const selected = selectFirstOptions(all);
      if (selected) onChange(selected);
    },
    select(itemTitle: string, title: string) {
      // The items can have come anew while the sheet was open.
      const item = items.find((each) => each.title === itemTitle);
      // A part that is gone by then is passed over without a call.
      if (item) onChange(applySelection(items, item, title));
    },
  }));
  useEffect(() => send.selectFirst(items), [items, send]);

  // The sheet shows the options as they were when it was opened, but sends only titles back, so
  // the choice is applied to the current items.
  const showOptions = ({ title, options }: BundleSelectorItem) =>
    showSheet(
      (dismiss) => (
        <VariantOptionsModalView
          pickerOptions={bundleSelectorOptionsToPickerOptions(options)}
          onSelectedOptionChange={({ value }) => send.select(title, value)}
          onDismissModal={dismiss}
        />
      ),
      {
        HeaderComponent: () => (
          <Text variant="sectionTitle" accessibilityRole="header">
            {title}
          </Text>
        ),
      },
    );

  // shouldShowImages is true for an empty list, so without the check of the length a bundle with
  // no parts would get an empty shelf.
  const hasImages = items.length > 0 && shouldShowImages(items);
  // Beside pictures, a part with a single option needs no row, as the shelf shows it already.
  // Without pictures it keeps its row, which can't be edited.
  const rows = items.filter(({ options }) => !hasImages || options.length !== 1);
  return (
    <ExtensionProviders>
      <Text accessibilityRole="header" variant="bodyTitleLarge" marginBottom="s">
        What's included
      </Text>
      {hasImages && (
        <ScreenWidthContainer marginBottom="s">
          <Shelf
            data={items}
            keyExtractor={extractImageKey}
            windowSize={2}
            renderItem={({ item }) => <SelectedImage item={item} onPress={onPressImage} />}
          />
        </ScreenWidthContainer>
      )}
      {rows.map((item, index) => (
        <Selector
          key={item.title}
          label={item.title}
          selectedValue={findSelectedOption(item)?.title}
          editable={item.options.length > 1}
          onPress={() => showOptions(item)}
          paddingBottom={index === rows.length - 1 ? "none" : undefined}
        />
      ))}
    </ExtensionProviders>
  );
}

interface SelectedImageProps {
  item: BundleSelectorItem;
  onPress: BundleSelectorProps["onPressImage"];
}

function SelectedImage({ item, onPress }: SelectedImageProps) {
  const option = findSelectedOption(item);
  // The shelf is drawn only when each part has a choice, so this mainly narrows the type for the
  // lines below.
  if (!option) return null;
  const card = <ImageCard uri={option.imageUrl} title={option.title} />;
  // Without a handler the card is no press target at all.
  if (!onPress) return card;
  return (
    <PressableAnimated isListItem onPress={() => onPress(item, option)}>
      {card}
    </PressableAnimated>
  );
}
