import { act, screen } from "@testing-library/react-native";
import { View } from "react-native";
import * as webView from "react-native-webview";
import { renderApp } from "@/testing/renderApp";
import { ReturnPolicyScreen } from "./ReturnPolicyScreen";

const url = "https://shop.test/returns";

interface Shown {
  source: { html: string };
  javaScriptEnabled: boolean;
  originWhitelist: string[];
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
}
const shown = () => screen.getByTestId("page").props as Shown;

beforeEach(() => {
  jest
    .spyOn(webView, "WebView")
    .mockImplementation(((props: object) => <View testID="page" {...props} />) as never);
  jest.spyOn(console, "error").mockImplementation();
});

const open = async (answer?: unknown) => {
  const app = await renderApp(<ReturnPolicyScreen route={{ params: { url } }} />, {
    network: { "/returns": answer },
  });
  await act(async () => {});
  return app;
};

test("the policy fits the phone, runs nothing and leads nowhere", async () => {
  await open(new Response("<html><head><title>Returns</title></head><body>30 days</body></html>"));
  const page = shown();
  expect(page.source.html).toMatch(/<head><meta name="viewport" [^>]*><style>.*<title>Returns/);
  expect(page.javaScriptEnabled).toBe(false);
  const follows = ["https://shop.test/", "tel:555", url].filter((link) =>
    page.onShouldStartLoadWithRequest({ url: link }),
  );
  expect(follows).toEqual([url]);
  expect(page.originWhitelist).toEqual(["*"]);
});

test("a policy that cannot be fetched leaves an empty page", async () => {
  await open(new TypeError("Network request failed"));
  expect(shown().source.html).toBe("");
  expect(screen.getByRole("button", { name: "Close" })).toBeOnTheScreen();
});
