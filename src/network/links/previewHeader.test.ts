import { createPreviewHeaderFromUrl } from "./previewHeader";

test.each([
  ["", null],
  ["tovo://preview", {}],
  ["https://x.example/?feeds=a&other=b&shopping_events=c", { feeds: "a", shopping_events: "c" }],
  ["https://x.example/?feeds[home][id]=1&feeds[offers]=2", { feeds: { home: { id: "1" }, offers: "2" } }],
  ["https://x.example/?feeds[]=1&feeds[]=2", { feeds: ["1", "2"] }],
  [
    "https://x.example/?feeds[home][]=1&shopping_events[]=2",
    { feeds: { home: ["1"] }, shopping_events: ["2"] },
  ],
])("the preview link %j asks for %j", (url, header) => {
  expect(createPreviewHeaderFromUrl(url)).toEqual(header);
});
