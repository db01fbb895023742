import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { heightAfterScroll } from "./bannerHeight";
import { getGiveawayToastDataFromShoppingEvent, isGiveawayToastVisible } from "./giveawayToast";

describe("the banner's height on home", () => {
  const scroll = {
    previousOffset: 0,
    shownHeight: 150,
    fullHeight: 150,
    topInset: 47,
    isEnabled: true,
    isFeedChanging: false,
    isScreenFocused: true,
  };

  it.each([
    ["gives way by the scrolled distance", { offset: 30 }, 120],
    ["still covers the status bar", { offset: 400 }, 47],
    ["comes back on the way up", { offset: 300, previousOffset: 320, shownHeight: 47 }, 67],
    ["is whole when the feed is pulled down", { offset: -10, previousOffset: 90, shownHeight: 60 }, 150],
    ["stays while sections arrive", { offset: 30, isFeedChanging: true }, 150],
    ["stays behind another screen", { offset: 30, isScreenFocused: false }, 150],
    ["is gone once it is switched off, at the top too", { offset: 0, isEnabled: false }, 0],
  ])("%s", (_, change, height) => {
    expect(heightAfterScroll({ ...scroll, ...change })).toBe(height);
  });
});

describe("the giveaway toast", () => {
  const texts = { title: "%{amount} for you\\nto spend", image_url: "https://cdn.example/gift.png" };
  const toastWith = (changes: object, giveaway?: object) => {
    const customizations = Object.entries({ ...texts, ...changes }).map(([name, value]) => ({
      screenName: "PROMPT_TO_CLAIM",
      medium: "APP",
      name,
      value,
    }));
    return getGiveawayToastDataFromShoppingEvent({
      handle: "summer",
      giveaway: {
        handle: "gift",
        eligibility: "ELIGIBLE",
        knownVoucherAmount: { amount: "5.00", currencyCode: "USD" },
        screenCustomizations: [
          ...customizations,
          { screenName: "SUCCESS", medium: "APP", name: "title", value: "Done" },
          { screenName: "PROMPT_TO_CLAIM", medium: "WEB", name: "title", value: "On the web" },
        ],
        ...giveaway,
      },
    } as ShoppingEvent);
  };

  it("says what the server wrote for it", () => {
    const toast = toastWith({ cta_text: "Get it", toString: "nonsense" });
    expect(toast).toEqual({
      visible: true,
      handle: "gift",
      title: "$5 for you\nto spend",
      subtitle: "",
      image_url: texts.image_url,
      cta_text: "Get it",
    });
  });

  it.each([
    ["an eligible user", toastWith({}), true],
    ["someone who has claimed it", toastWith({}, { eligibility: "NOT_ELIGIBLE_ALREADY_CLAIMED" }), false],
    ["nobody without a picture", toastWith({ image_url: "" }), false],
    ["nobody once the server has switched it off", toastWith({ visible: "false" }), false],
    ["nobody without an event", getGiveawayToastDataFromShoppingEvent(undefined), false],
  ])("is shown to %s", (_, toast, isVisible) => {
    expect(isGiveawayToastVisible(toast)).toBe(isVisible);
  });
});
