import { signal } from "@preact/signals-react";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useContext } from "react";
import { Share } from "react-native";
import { StoreScreenContext, type StoreSectionRecord } from "@/features/store/page/context";
import { observeScreenshots } from "@/platform/screenshots";
import { renderScreen } from "@/testing/renderScreen";
import { ScreenshotShareCard } from "./ScreenshotShareCard";
import { StoreScreenShareOnScreenShot } from "./StoreScreenShareOnScreenShot";

const shareUrl = "https://moss.example";
const section = {} as StoreSectionRecord;

function Store({ error, sections = [section], ineligible = false, totalProductRatings = 9 }: Page) {
  const productReviewAnalytics = { averageRating: 4.8, totalProductRatings, totalProductReviews: 2 };
  const reze = { id: "5", name: "Moss", shareUrl, productReviewAnalytics };
  const page = {
    ...useContext(StoreScreenContext),
    reze: signal(reze as never),
    error: signal(error),
    sections: signal(sections),
    ineligible: signal(ineligible),
  };
  return (
    <StoreScreenContext value={page}>
      <StoreScreenShareOnScreenShot />
    </StoreScreenContext>
  );
}

interface Page {
  error?: Error;
  sections?: StoreSectionRecord[];
  ineligible?: boolean;
  totalProductRatings?: number;
}

const takeScreenshot = () => act(async () => jest.mocked(observeScreenshots).mock.lastCall?.[0]());

test.each<[string, Page, boolean]>([
  ["a store that failed to load", { error: new Error("Offline"), sections: [] }, false],
  ["one that could only not be renewed", { error: new Error("Offline") }, true],
  ["one whose products the app may not show", { ineligible: true }, false],
])("a picture of %s: whether it offers to share it", async (_case, page, isOffered) => {
  await renderScreen(<Store {...page} />);
  await takeScreenshot();
  expect(screen.queryAllByTestId("SCREENSHOT_SHARE_CARD")).toHaveLength(isOffered ? 1 : 0);
});

test("the store's link is shared, and another picture doesn't offer it again, nor does one of another page", async () => {
  const share = jest
    .spyOn(Share, "share")
    .mockResolvedValue({ action: "sharedAction", activityType: undefined });
  const { cover, comeBack } = await renderScreen(<Store totalProductRatings={2} />);
  await cover();
  await takeScreenshot();
  expect(screen.queryByTestId("SCREENSHOT_SHARE_CARD")).toBeNull();

  await comeBack();
  await takeScreenshot();
  screen.getByText("Moss");
  // So few ratings don't speak for a store.
  expect(screen.queryByText("4.8")).toBeNull();
  const button = screen.getByTestId("SHARE_BUTTON");
  await act(async () => {
    void fireEvent.press(button);
    void fireEvent.press(button);
  });
  expect(share.mock.calls).toEqual([[{ url: shareUrl }]]);
  await waitFor(() => expect(screen.queryByTestId("SCREENSHOT_SHARE_CARD")).toBeNull());
  await takeScreenshot();
  expect(screen.queryByTestId("SCREENSHOT_SHARE_CARD")).toBeNull();
});

test.each([
  ["the variant's picture", { variantImageUrl: "https://a.example/variant" }, "https://a.example/variant"],
  ["its first picture after a video", {}, "https://a.example/first"],
])("of a product it shows %s", async (_case, variant, uri) => {
  const product = { title: null, media: { nodes: [{}, { image: { url: "https://a.example/first" } }] } };
  await renderScreen(<ScreenshotShareCard product={product} {...variant} onPress={() => undefined} />);
  expect(JSON.stringify(screen.getByTestId("PRODUCT_IMAGE").props)).toContain(uri);
});
