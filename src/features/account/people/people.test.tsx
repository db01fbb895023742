/*
 * Tests the helpers for groups and dates directly, the grid by itself, and the personalisation
 * screens through navigation with a faked network. `open` brings up the screen for a list of
 * people, and the fake server reads that list anew for each request. A test therefore plays the
 * server's part by changing the list in its mutation handler, and the app sees the change when it
 * asks again. Toasts are read from a shared slot, which is emptied before each test.
 */
import { BuyerAttributeKey as Key } from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { addDays } from "date-fns/addDays";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { sharedSlot } from "@/core/state/sharedState";
import { Text } from "@/shared/components/text/Text";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { attributeGroupsOf, type DisplayAttribute } from "./attributeGroups";
import {
  convertDateToYearMonthDay,
  convertServerDateStringToDate,
  convertYYYYMMDDToDate,
} from "./birthDates";
import { ExpandableGrid } from "./ExpandableGrid";
import { validateIfDateOfBirth } from "./validateIfDateOfBirth";

/**
 * The displayed text differs from the value, so a test can tell an attribute shown on the screen
 * ("Size L") from what is sent ("L").
 */
const definition = (key: Key, position: number, values: string[] = [], allowsMultipleValues = false) => ({
  __typename: "BuyerAttributeDefinition",
  key,
  position,
  allowsMultipleValues,
  possibleValues: values.map((value, place) => ({
    __typename: "BuyerAttributePossibleValue",
    value,
    displayValue: `Size ${value}`,
    position: place,
    colorHex: null,
  })),
});
/**
 * Shirts take several sizes and shoes one, which the test of saving relies on. The age group is
 * defined but belongs to no group.
 */
const definitions = [
  definition(Key.GENDER, 0, ["F", "M"]),
  definition(Key.DATE_OF_BIRTH, 1),
  definition(Key.AGE_GROUP, 2),
  definition(Key.SHIRT_SIZE, 3, ["XS", "L"], true),
  definition(Key.SHOE_SIZE, 4, ["7", "8"]),
  definition(Key.HAIR_TYPE, 5),
];

test("a group of which one thing is known lists all the rest, too", () => {
  const keysOf = (groups: ReadonlyMap<string, readonly DisplayAttribute[]>) =>
    [...groups].map(([group, attributes]) => [group, ...attributes.map(({ key }) => key)]);
  const known = (key: Key) => ({ key, values: [{ value: "7" }] });
  // There is no definition of the last one.
  const groups = attributeGroupsOf([Key.SHOE_SIZE, Key.AGE_GROUP, Key.SKIN_TONE].map(known), definitions);
  // The shoe size is set and opens Sizing in `withValues`; the unset shirt size follows it there,
  // behind it in spite of its lower position. The age group shows up in neither map.
  expect(keysOf(groups.withValues)).toEqual([["Sizing", "SHOE_SIZE", "SHIRT_SIZE"]]);
  expect(keysOf(groups.withoutValues)).toEqual([["HairCare", "HAIR_TYPE"]]);
  // Gender isn't known here, yet it is found, with no values, so that it can be offered.
  expect(groups.genderAttribute?.values).toEqual([]);
});

// 2020 is a leap year and 2019 isn't, so February 29 exists only in the first. A date that doesn't
// exist must not roll over to March 1 but come out empty.
test.each([
  ["2020-02-29", "20200229", "2020-02-29"],
  ["2019-02-29", "20190229", ""],
  ["2020-13-01", "20201301", ""],
  ["", "", ""],
])("of the date of birth %s there is %s", (text, digits, date) => {
  // There and back: a valid date survives both conversions unchanged, whichever of the two
  // notations it came in.
  expect(convertDateToYearMonthDay(convertServerDateStringToDate(text))).toBe(date);
  expect(convertDateToYearMonthDay(convertYYYYMMDDToDate(digits))).toBe(date);
});

test("a date of birth can be cleared, and be today, but not tomorrow", () => {
  const faultOf = (...values: string[]) =>
    validateIfDateOfBirth([
      { ...definition(Key.DATE_OF_BIRTH, 1), values: values.map((value) => ({ value })) },
    ]);
  const today = new Date();
  // No value at all means cleared and is fine; an empty string, as in the last case, is a faulty
  // entry.
  expect(faultOf()).toBeUndefined();
  expect(faultOf(convertDateToYearMonthDay(today))).toBeUndefined();
  expect(faultOf(convertDateToYearMonthDay(addDays(today, 1)))).toBe("This day is yet to come");
  expect(faultOf("")).toBe("Enter a date such as 1990-05-01");
});

test("a grid shows what fits into its rows, and the rest when asked", async () => {
  const grid = (count: number) => (
    <ExpandableGrid
      items={Array.from({ length: count }, (_, place) => `item ${place}`)}
      columns={3}
      maximumRows={2}
      getItemKey={(item) => item}
      renderItem={(item) => <Text>{item}</Text>}
    />
  );
  // Three columns by two rows hold six items, so no button is needed.
  const { rerender } = await renderApp(grid(6));
  expect(screen.getAllByText(/^item/)).toHaveLength(6);
  expect(screen.queryByText("Show more")).toBeNull();

  await rerender(grid(7));
  // The seventh is one too many. Then four are shown, not six, until the button is pressed.
  expect(screen.getAllByText(/^item/)).toHaveLength(4);
  await fireEvent.press(screen.getByRole("button", { name: "Show more" }));
  expect(screen.getAllByText(/^item/)).toHaveLength(7);
});

interface Person {
  id: string;
  name: string;
  relation: string;
  attributes?: object[];
  memories?: object[];
}
/**
 * Adds the `__typename` that GraphQL answers carry, and empty lists where a test names no
 * attributes or memories.
 */
const person = ({ attributes = [], memories = [], ...profile }: Person) => ({
  __typename: "BuyerProfile",
  ...profile,
  attributes: attributes.map((one) => ({ __typename: "BuyerAttribute", ...one })),
  memories: memories.map((one) => ({ __typename: "BuyerProfileMemory", ...one })),
});
const self: Person = { id: "1", name: "Ada", relation: "SELF" };
const child: Person = { id: "2", name: "Bo", relation: "CHILD" };
const refusal = (message: string) => ({ userErrors: [{ __typename: "UserError", code: null, message }] });

/**
 * `network` is spread last, so a test can also replace the answers given here, as the one that
 * goes offline does.
 */
async function open(people: Person[], network: Answers, profileId?: string) {
  const { navigation, requests } = await renderNavigation(null, {
    network: {
      BuyerProfilePreferences: () => ({ buyerProfiles: people.map(person) }),
      BuyerAttributeDefinitions: { buyerAttributeDefinitions: definitions },
      ...network,
    },
  });
  // Waits for the list of people before going on to one of them.
  await act(async () => navigation.navigate("Account.Personalization"));
  await screen.findByTestId("add-profile-chip");
  if (profileId) await act(async () => navigation.navigate("Account.Personalization", { profileId }));
  return {
    // The variables of the requests with this name, in the order of sending.
    sent: (name: string) => requests.filter((request) => request.name === name).map(({ sent }) => sent),
    routes: () => navigation.getCurrentRoute()?.params,
  };
}
// The slot outlives a test, and an old toast would satisfy the next one's wait.
beforeEach(() => {
  sharedSlot("toastDescription", null).value = null;
});
const toast = () => sharedSlot("toastDescription", null).peek() as { text?: string } | null;

test("sizes are saved together, and a refused one is told and stays open", async () => {
  const people = [{ ...self }];
  let answer: object = refusal("Too small");
  const { sent } = await open(people, {
    SaveBuyerAttributes: ({ attributes }: Record<string, unknown>) => {
      // Only an accepted save changes the person, so after a refusal the server still knows no
      // sizes.
      if (!("userErrors" in answer)) people[0] = { ...self, attributes: attributes as object[] };
      return { buyerAttributeUpsert: { buyerProfile: null, userErrors: [], ...answer } };
    },
  });
  await fireEvent.press(screen.getByTestId("empty-group-Sizing"));
  // XS and L are both kept, while 8 takes the place of 7.
  for (const option of ["XS", "L", "7", "8"]) await fireEvent.press(screen.getByTestId(`option-${option}`));
  await fireEvent.press(screen.getByRole("button", { name: "Save" }));
  await waitFor(() => expect(toast()?.text).toBe("Too small"));

  // With nothing to spread over it, the empty `userErrors` in the handler stands, and the save is
  // accepted.
  answer = {};
  await fireEvent.press(screen.getByRole("button", { name: "Save" }));
  await waitFor(() => expect(screen.queryByRole("button", { name: "Save" })).toBeNull());
  await screen.findByText("Size L");
  const source = "PROFILE_PAGE";
  // The refused attempt was sent as well, so the last request is the one to look at. Both
  // attributes are in this one request.
  expect(sent("SaveBuyerAttributes").at(-1)).toEqual({
    profileId: "1",
    attributes: [
      { key: "SHIRT_SIZE", values: ["XS", "L"].map((value) => ({ value, source })) },
      { key: "SHOE_SIZE", values: [{ value: "8", source }] },
    ],
  });
});

test("nobody's date of birth is reported", async () => {
  const report = jest.spyOn(analyticsReporter, "reportEvent");
  const attributes = [{ key: "DATE_OF_BIRTH", values: [{ value: "2018-03-09" }] }];
  await open([self, { ...child, attributes }], {}, child.id);
  await fireEvent.press(await screen.findByRole("button", { name: "Date of birth" }));
  // Proves that the app does have the date, so its absence from the events means something.
  expect(screen.getByTestId("date-of-birth-input")).toHaveProp("value", "2018-03-09");
  const events = JSON.stringify(report.mock.calls);
  // The attribute is reported by its key. Without this line the next would also pass if nothing
  // were reported.
  expect(events).toContain("DATE_OF_BIRTH");
  // The year alone is looked for, which finds the date in other notations, too.
  expect(events).not.toContain("2018");
});

test("a child whose creation was made without an answer isn't there twice", async () => {
  const people = [self];
  let isOffline = false;
  const { sent } = await open(people, {
    BuyerProfilePreferences: () => {
      if (isOffline) throw new TypeError("Network request failed");
      return { buyerProfiles: people.map(person) };
    },
    // The server creates Bo, but the answer is lost, and from then on the list can't be fetched to
    // find out either.
    createProfile: () => {
      people.push(child);
      isOffline = true;
      throw new TypeError("Network request failed");
    },
  });
  await fireEvent.press(screen.getByTestId("add-profile-chip"));
  // The space at the end is gone in the request expected below.
  await fireEvent.changeText(screen.getByLabelText("Name"), "Bo ");
  await fireEvent.press(screen.getByRole("radio", { name: "Child" }));
  await fireEvent.press(screen.getByRole("button", { name: "Save" }));
  await waitFor(() => expect(toast()).toMatchObject({ type: "error" }));

  // Now the list can be had, and Bo is in it with an id that wasn't there before.
  isOffline = false;
  await fireEvent.press(screen.getByRole("button", { name: "Save" }));
  await waitFor(() => expect(screen.queryByLabelText("Name")).toBeNull());
  expect(await screen.findAllByRole("button", { name: "Bo" })).toHaveLength(1);
  // One request for two presses of Save: the second found the child instead of creating another.
  expect(sent("createProfile")).toEqual([{ input: { name: "Bo", relation: "CHILD" } }]);
});

test("a person who can't be deleted stays, and the screen of one who was is left", async () => {
  const people = [self, child];
  let answer = refusal("No");
  const { routes } = await open(
    people,
    {
      deleteProfile: () => {
        // The child is last in the list, so `pop` removes the right one.
        if (!answer.userErrors.length) people.pop();
        return { buyerProfileDelete: answer };
      },
    },
    child.id,
  );
  const remove = async () => {
    await fireEvent.press(await screen.findByRole("button", { name: "More" }));
    await fireEvent.press(screen.getByText("Delete"));
    await fireEvent.press(screen.getByTestId("ALERT_DESTRUCTIVE"));
  };
  await remove();
  await waitFor(() => expect(toast()?.text).toMatch(/couldn’t be deleted/));
  // After the refusal the route still has the child's id.
  expect(routes()).toMatchObject({ profileId: child.id });

  // The handler reads `answer` when it is called, so the second attempt succeeds.
  answer = { userErrors: [] };
  await remove();
  await waitFor(() => expect(routes()).not.toMatchObject({ profileId: child.id }));
  await waitFor(() => expect(screen.queryByRole("button", { name: "Bo" })).toBeNull());
});

test("memories are in their order, and one goes only once the server says yes", async () => {
  const memory = (sortOrder: number) => ({
    handle: `${sortOrder}`,
    memoryText: `Memory ${sortOrder}`,
    sortOrder,
  });
  // Given in the wrong order on purpose; the screen has to go by `sortOrder`.
  const people = [{ ...self, memories: [memory(2), memory(1)] }];
  const { sent } = await open(people, {
    deleteProfileMemory({ input }: Record<string, unknown>) {
      // A refusal without a text, which must still lead to a message for the user.
      if ((input as { handle: string }).handle === "2") return { buyerProfileMemoryDelete: refusal("") };
      people[0] = { ...self, memories: [memory(2)] };
      return { buyerProfileMemoryDelete: { userErrors: [] } };
    },
  });
  const shown = () => screen.getAllByText(/^Memory/).map(({ children }) => children[0]);
  expect(shown()).toEqual(["Memory 1", "Memory 2"]);
  // Deletes by way of the accessibility action, so no gesture has to be imitated.
  const remove = (name: string) =>
    fireEvent(screen.getByLabelText(name), "accessibilityAction", { nativeEvent: { actionName: "Delete" } });

  await remove("Memory 2");
  await waitFor(() => expect(toast()?.text).toMatch(/couldn’t be deleted/));
  await remove("Memory 1");
  // Memory 2 is still there after its refusal, and only Memory 1 has gone.
  await waitFor(() => expect(shown()).toEqual(["Memory 2"]));
  expect(sent("deleteProfileMemory").map(({ input }) => input)).toEqual([
    { profileId: "1", handle: "2" },
    { profileId: "1", handle: "1" },
  ]);
});
