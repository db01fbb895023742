/*
 * Opens a sheet from an effect and draws nothing in its own place; unmounting closes the sheet. A
 * choice is reported first, then the dismissal, then the sheet is told to close. Cancelling the
 * sheet reports the dismissal alone. One flag per opening keeps these paths from reporting twice.
 */
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "../modal/useSheet";
import { Box } from "../views/Box";
import { PressableAnimated } from "../views/PressableAnimated";
import { Text } from "../views/Text";

interface PickerProps<Item> {
  items: readonly Item[];
  /**
   * Compared with each item's value; if none matches, no row is marked.
   */
  selectedValue?: string;
  headerText: string;
  onValueChange?: (value: string, index: number) => void;
  /** The sheet closes, with a choice or without: stop drawing the picker. */
  handleDismiss: () => void;
}

/**
 * Fixed, so a longer list scrolls inside the sheet instead of stretching it.
 */
const HEIGHT = 250;

/** While it is drawn, a sheet with these values is open. */
export function Picker<Item extends { value: string }>(props: PickerProps<Item>) {
  const showSheet = useSheet();
  const { send } = useActions(() => ({
    change: (value: string, index: number) => props.onValueChange?.(value, index),
    dismiss: props.handleDismiss,
    open() {
      // Read once, at opening: a later change of these props does not reach a sheet that is
      // already open.
      const { items, selectedValue, headerText } = props;
      let isDismissed = false;
      const dismissOnce = () => {
        if (!isDismissed) send.dismiss();
        isDismissed = true;
      };
      return showSheet(
        (dismissModal) => (
          <PickerValues
            items={items}
            selectedValue={selectedValue}
            onChoose={(value, index) => {
              // A press on another row while the sheet is going away must not report a second
              // value.
              if (isDismissed) return;
              send.change(value, index);
              // Comes before the closing, so that an `onCancel` set off by dismissModal finds the
              // flag set.
              dismissOnce();
              dismissModal();
            }}
          />
        ),
        {
          HeaderComponent: () => <Text accessibilityRole="header">{headerText}</Text>,
          gap: "space-16",
          onCancel: dismissOnce,
        },
      );
    },
  }));
  // Depends on `send` alone: new props open no second sheet as long as `send` stays the same. The
  // cleanup also runs after a choice, once the parent stops drawing the picker.
  useEffect(() => {
    const dismissModal = send.open();
    return () => dismissModal();
  }, [send]);
  return null;
}

interface PickerValuesProps extends Pick<PickerProps<{ value: string }>, "items" | "selectedValue"> {
  onChoose: (value: string, index: number) => void;
}

/**
 * Values are the keys and must differ; the index passed on is the position in `items`.
 */
const PickerValues = ({ items, selectedValue, onChoose }: PickerValuesProps) => (
  <Box height={HEIGHT}>
    <ScrollView>
      {items.map(({ value }, index) => (
        <PressableAnimated
          key={value}
          accessibilityRole="togglebutton"
          aria-checked={value === selectedValue}
          onPress={() => onChoose(value, index)}
        >
          <Box
            flexDirection="row"
            justifyContent="center"
            padding="space-16"
            marginBottom="space-16"
            marginHorizontal="screen-margin"
            borderRadius="radius-12"
            backgroundColor={value === selectedValue ? "bg-fill-placeholder" : "transparent"}
          >
            <Text>{value}</Text>
          </Box>
        </PressableAnimated>
      ))}
    </ScrollView>
  </Box>
);
