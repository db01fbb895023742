import { fireEvent, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import type { TestInstance } from "test-renderer";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { BannerPrompt } from "./BannerPrompt";

function Content({ onAppear }: { onAppear: () => void }) {
  useEffect(onAppear, [onAppear]);
  return <Text>Two parcels are on their way</Text>;
}

test("a banner opens once, and keeps its content", async () => {
  const appeared = jest.fn();
  const opened = jest.fn();
  await renderApp(
    <BannerPrompt testID="banner" text={<Content onAppear={appeared} />} onAnimationFinished={opened} />,
  );
  for (const height of [60, 80]) {
    const frame = screen.getByTestId("banner").parent as TestInstance;
    await fireEvent(frame, "layout", { nativeEvent: { layout: { height } } });
  }
  expect(opened).toHaveBeenCalledTimes(1);
  expect(appeared).toHaveBeenCalledTimes(1);
});
