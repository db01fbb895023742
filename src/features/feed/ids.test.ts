import { extractModelIdFromGID, getPromotionInfo, mapSectionIdToLabel } from "./ids";

test.each([
  ["gid://tovoapp/Order/42?variant=7", "42"],
  ["gid://tovoapp/Conversation/0d7e5b1a-93c2-4f0e-a1b2-6f1a2b3c4d5e", "0d7e5b1a-93c2-4f0e-a1b2-6f1a2b3c4d5e"],
  ["gid://tovoapp/Order/4.2", undefined],
  ["gid://tovoapp/Order/", undefined],
  ["gid://tovoapp/Order/-42", undefined],
  ["42", undefined],
])("the model id of %s", (gid, id) => {
  expect(extractModelIdFromGID(gid)).toBe(id);
});

test.each([
  ["gid://tovoapp/Order/42/action?variant=view_receipt", "order_receipt"],
  ["gid://tovoapp/Order/42/action?variant=track&x=1", "track"],
  ["gid://tovoapp/Order/42/order_details", undefined],
  ["gid://tovoapp/Order/42/installments", "installment"],
  ["gid://tovoapp/Order/42/constructor/more", "constructor"],
  ["gid://tovoapp/Order/abc/action", undefined],
])("reports call %s %s", (id, label) => {
  expect(mapSectionIdToLabel(id)).toBe(label);
});

test("only cash back has a campaign", () => {
  expect(getPromotionInfo({ __typename: "TovoCashCashbackIncentive", ratePercentage: 7.5 })?.campaignId).toBe(
    "7.5",
  );
  expect(getPromotionInfo({ __typename: "FlatAmountCashbackOffer" })).toBeNull();
  expect(getPromotionInfo({ __typename: "Newer" } as never)).toBeUndefined();
});
