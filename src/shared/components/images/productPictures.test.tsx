import { fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { Collage } from "./Collage";
import { LineItemImage } from "./LineItemImage";
import { ProductCollage } from "./ProductCollage";

/** The picture writes into the event. */
const fail = (picture: unknown) => fireEvent(picture as never, "error", { nativeEvent: { error: "404" } });
const onError = jest.fn();
beforeEach(() => onError.mockClear());

test("a line's picture that fails is not tried again, but another one is", async () => {
  const line = (name: string) => (
    <LineItemImage image={{ url: `https://a.example/${name}.png`, altText: name }} onError={onError} />
  );
  const { rerender } = await renderApp(line("Boot"));
  await fail(screen.getByLabelText("Boot"));
  expect(onError).toHaveBeenCalledTimes(1);
  await rerender(line("Boot"));
  expect(screen.queryByLabelText("Boot")).toBeNull();
  await rerender(line("Hat"));
  expect(screen.getByLabelText("Hat")).toBeOnTheScreen();
});

test("a collage shows three pictures, and says when one of them fails", async () => {
  const images = [1, 2, 3, 4].map((id) => ({ url: `https://a.example/${id}.png` }));
  const collage = { title: "Spring", images, cardWidth: 90, aspectRatio: 1, onImageError: onError };
  const onPress = jest.fn();
  await renderApp(<ProductCollage {...collage} onPress={onPress} />);
  const pictures = screen.getAllByTestId("COLLAGE_IMAGE");
  expect(pictures).toHaveLength(3);
  await fail(pictures[0]);
  expect(screen.getAllByTestId("COLLAGE_IMAGE")).toHaveLength(2);
  expect(onError).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByLabelText("Products from Spring"));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [4, 4, undefined],
  [7, 3, 4],
])("of %d pictures a square one shows %d", async (count, shown, others) => {
  const images = Array.from({ length: count }, (_, index) => `https://a.example/${index}.png`);
  await renderApp(<Collage images={images} />);
  expect(screen.getAllByTestId("COLLAGE_IMAGE")).toHaveLength(shown);
  if (others) screen.getByText(`+${others}`);
});
