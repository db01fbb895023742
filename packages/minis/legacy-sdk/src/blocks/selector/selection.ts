import { type PickerOption, VariantAvailability } from "@app/minis-sdk";
import { isFromCorvaneCDN } from "@/core/endpoints";

export type BundleSelectorOptionAvailability = "Available" | "Unavailable" | "SoldOut";

/** A choice for one part of a bundle. */
export interface BundleSelectorOption {
  /** One of a kind within its item. */
  title: string;
  /** The mini's own. */
  value?: string;
  imageUrl?: string;
  availability: BundleSelectorOptionAvailability;
  selected: boolean;
}

/** One part of a bundle. */
export interface BundleSelectorItem {
  /** One of a kind. */
  title: string;
  options: readonly BundleSelectorOption[];
}

type Items = readonly BundleSelectorItem[];

export const findSelectedOption = ({ options }: BundleSelectorItem) =>
  options.find(({ selected }) => selected);

export const findItemsWithoutSelection = (items: Items) => items.filter((item) => !findSelectedOption(item));

export const findFirstSelectableOption = ({ options }: BundleSelectorItem) =>
  options.find(({ availability }) => availability === "Available");

/** Pictures of the own server are good enough while one develops. */
const isSafePicture = (url: unknown) =>
  typeof url === "string" && (url.startsWith("https://") || isFromCorvaneCDN(url));

/** Whether there is a picture for all that is chosen, and for all that could be. */
export const shouldShowImages = (items: Items) =>
  items.every(
    (item) => findSelectedOption(item) && item.options.every(({ imageUrl }) => isSafePicture(imageUrl)),
  );

/** The same items with another choice in one of them. What doesn't change stays the same object. */
export const applySelection = (items: Items, item: BundleSelectorItem, title: string): BundleSelectorItem[] =>
  items.map((each) =>
    each === item
      ? {
          ...item,
          options: item.options.map((option) =>
            option.selected === (option.title === title)
              ? option
              : { ...option, selected: option.title === title },
          ),
        }
      : each,
  );

/** The same items with the first possible choice in each that has none; nothing unless all can have one. */
export function selectFirstOptions(items: Items) {
  const missing = findItemsWithoutSelection(items);
  if (missing.length === 0) return undefined;
  const selected = missing.reduce<Items>((list, item) => {
    const first = findFirstSelectableOption(item);
    return first ? applySelection(list, item, first.title) : list;
  }, items);
  return findItemsWithoutSelection(selected).length === 0 ? [...selected] : undefined;
}

export const bundleSelectorOptionAvailabilityToVariantAvailability = (
  availability: BundleSelectorOptionAvailability,
) =>
  (availability === "Available" ? undefined : VariantAvailability[availability]) ??
  VariantAvailability.Available;

/** For the sheet in which shoppers choose. */
export const bundleSelectorOptionsToPickerOptions = (
  options: readonly BundleSelectorOption[],
): PickerOption[] =>
  options.map(({ title, imageUrl, selected, availability }) => ({
    name: title,
    value: title,
    imageUrl,
    selected,
    availability: bundleSelectorOptionAvailabilityToVariantAvailability(availability),
  }));

export const extractImageKey = ({ title }: BundleSelectorItem, index: number) =>
  `BundleSelector-image-${title || "untitled"}-${index}`;
