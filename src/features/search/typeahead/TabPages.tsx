import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, useWindowDimensions } from "react-native";
import { Box } from "@/shared/components/box/Box";

interface Props<Value extends string> {
  values: readonly Value[];
  selectedValue: Value;
  onSelect: (value: Value) => void;
  renderPage: (value: Value) => ReactNode;
}

/** The contents of tabs side by side, to be swiped. Those beside the selected one are drawn only as they come into sight. */
export function TabPages<Value extends string>({
  values,
  selectedValue,
  onSelect,
  renderPage,
}: Props<Value>) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<{ width: number; height?: number }>({ width: window.width });
  const [isMoving, setIsMoving] = useState(false);
  const pages = useRef<ScrollViewInstance>(null);
  const position = useRef(0);
  const selected = values.indexOf(selectedValue);

  useLayoutEffect(() => {
    // A finger may have brought it there already, and may still hold it.
    if (Math.round(position.current / size.width) === selected) return;
    pages.current?.scrollTo({ x: selected * size.width, animated: false });
  }, [selected, size.width]);

  const follow = (x: number) => {
    position.current = x;
    const index = Math.round(x / size.width);
    setIsMoving(Math.abs(x - index * size.width) > 1);
    const value = values[index];
    if (value && value !== selectedValue) onSelect(value);
  };
  return (
    <ScrollView
      ref={pages}
      testID="typeahead-pages"
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      onMomentumScrollEnd={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {values.map((value) => (
        <Box key={value} style={size}>
          {(isMoving || value === selectedValue) && renderPage(value)}
        </Box>
      ))}
    </ScrollView>
  );
}
