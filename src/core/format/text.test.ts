import "@/app/texts";
import { humanReadableMonth, intlDateFormatterForMomentFormat } from "./dates";
import { stripWordsToFit, toEllipsisText, toTitleCase, truncate } from "./text";

test("cuts texts", () => {
  expect([truncate("abcdef", 3), truncate("abc", 3), truncate("ab😀😀", 3)]).toEqual([
    "abc...",
    "abc",
    "ab😀...",
  ]);
  expect(stripWordsToFit("one two three", 8)).toBe(" one two");
  expect(toTitleCase("hELLO  big WORLD")).toBe("Hello  Big World");
  expect(
    toEllipsisText({
      textLines: ["I wear it every day. ", "It is warm and light", "and blue."],
      appendedString: "Read more",
      lineCutOff: 2,
      maxCharactersPerLine: 21,
    }),
  ).toMatchObject({
    fullText: "I wear it every day.  It is warm… Read more",
    ellipsisText: "I wear it every day.  It is warm…",
  });
});

test("date formats by fields", () => {
  const date = new Date(2024, 2, 5);
  const write = (pattern: string) => intlDateFormatterForMomentFormat("en-US", pattern)?.format(date);
  expect([write("D MMM YYYY"), write("YYYY-MM-DD"), write("MMM Do")]).toEqual([
    "Mar 5, 2024",
    "03/05/2024",
    undefined,
  ]);
  expect(intlDateFormatterForMomentFormat("en-US", "YYYY, MMM D")).toBe(
    intlDateFormatterForMomentFormat("en-US", "MMM D YYYY"),
  );
  expect([12, 13, null].map((numericMonth) => humanReadableMonth({ numericMonth }))).toEqual([
    "December",
    "",
    "",
  ]);
});
