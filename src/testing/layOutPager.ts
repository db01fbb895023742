import { fireEvent, screen } from "@testing-library/react-native";

const [width, height] = [390, 700];

/** Gives a `VideoPager` its size, without which it draws nothing. The answer scrolls it to a page. */
export async function layOutPager(testID: string) {
  const layout = { nativeEvent: { layout: { width, height } } };
  await fireEvent(screen.getByTestId(`${testID}-frame`), "layout", layout);
  const list = screen.getByTestId(testID);
  await fireEvent(list, "layout", layout);
  await fireEvent(list, "contentSizeChange", width, 9 * height);
  return (page: number) =>
    fireEvent.scroll(screen.getByTestId(testID), {
      nativeEvent: {
        contentOffset: { x: 0, y: page * height },
        layoutMeasurement: { width, height },
        contentSize: { width, height: 9 * height },
      },
    });
}
