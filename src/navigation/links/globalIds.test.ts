import { WEB_SITES } from "@/core/endpoints";
import { CorvaneGID, fetchEntryPointParamsFromQueryParams, GlobalID, normalizeMiniUrl } from "./globalIds";

test.each([
  ["12", "gid://corvane/Product/12"],
  ["north peak", "gid://corvane/Product/north peak"],
  ["gid://corvane/Reze/3", "gid://corvane/Reze/3"],
  [btoa("gid://tovo/Reze/3"), "gid://tovo/Reze/3"],
])("a link's product %s is %s", (text, uri) => {
  expect(CorvaneGID.product(text).URI).toBe(uri);
});

test.each([
  ["gid://a/b/Model/7", { domain: "a/b", model: "Model", modelId: "7" }],
  ["gid://corvane/Order/12a", null],
  ["gid://corvane/7", null],
])("%s", (text, parts) => {
  expect(GlobalID.parse(text)).toEqual(parts && expect.objectContaining(parts));
});

test("a mini's link says what the mini begins with", () => {
  expect(fetchEntryPointParamsFromQueryParams({ order_id: "5", external_id: "x", reze_id: "" })).toEqual({
    orderId: "gid://corvane/Order/5",
    orderGID: "gid://corvane/Order/5",
    externalId: "x",
    externalID: "x",
  });
  expect(normalizeMiniUrl("tovoapp://mini/quiz?a=1")).toBe(`${WEB_SITES.app}/mini/quiz?a=1`);
  expect(normalizeMiniUrl(`${WEB_SITES.app}/mini/quiz`)).toBe(`${WEB_SITES.app}/mini/quiz`);
});
