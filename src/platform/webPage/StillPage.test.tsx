import { fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import * as webView from "react-native-webview";
import { StillPage } from ".";

test("only a safe link that the reader has pressed leads on", async () => {
  jest
    .spyOn(webView, "WebView")
    .mockImplementation(((props: object) => <View testID="page" {...props} />) as never);
  const openLink = jest.fn();
  await render(
    <StillPage html="" url="about:blank" applicationName="" onLoad={jest.fn()} openLink={openLink} />,
  );
  const page = screen.getByTestId("page");
  const isFollowed = (url: string) => page.props.onShouldStartLoadWithRequest({ url });

  expect(isFollowed("https://redirect.test")).toBe(false);
  await fireEvent(page, "touchStart");
  expect(["tel:555", "https://shop.test"].map(isFollowed)).toEqual([false, false]);
  expect(openLink.mock.calls).toEqual([["https://shop.test"]]);
});
