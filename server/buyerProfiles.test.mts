import assert from "node:assert/strict";
import { test } from "node:test";
import { signIn, verifiedUser } from "./sessions.mts";
import { runServer } from "./testing.mts";

const server = await runServer();

function knownShopper() {
  const { accessToken } = signIn(
    verifiedUser(undefined, { kind: "BasicAccount", email: "ada@mail.example", firstName: "Ada" }),
  );
  return (query: string) => server.send(query, accessToken);
}

test("people come and go, but for the user, and attributes are kept all or none", async () => {
  const send = knownShopper();
  const people = async () =>
    (await send("{ buyerProfiles { id name relation attributes { key values { value } } } }")).buyerProfiles;
  const codeOf = async (mutation: string) => {
    const [payload] = Object.values(await send(`mutation { ${mutation} { userErrors { code } } }`)) as [
      { userErrors: { code: string }[] },
    ];
    return payload.userErrors[0]?.code;
  };
  const [own, ...others] = await people();
  assert.deepEqual([own.name, own.relation], ["Ada", "SELF"]);

  assert.equal(await codeOf('buyerProfileCreate(input: { name: "Bo", relation: CHILD })'), undefined);
  const child = (await people()).at(-1);
  assert.deepEqual([child.name, child.relation], ["Bo", "CHILD"]);
  assert.equal(await codeOf(`buyerProfileDelete(profileId: "${own.id}")`), "CANNOT_DELETE_SELF_PROFILE");

  const save = (attributes: string) =>
    codeOf(`buyerAttributeUpsert(profileId: "${child.id}", attributes: [${attributes}])`);
  const attribute = (key: string, ...values: string[]) =>
    `{ key: ${key}, values: [${values.map((value) => `{ value: "${value}", source: PROFILE_PAGE }`)}] }`;
  assert.equal(await save(attribute("SHOE_SIZE", "9")), undefined);
  const refused: [string, string][] = [
    [attribute("SHOE_SIZE", "9") + attribute("SHOE_SIZE", "8"), "DUPLICATE_KEY"],
    [attribute("SHOE_SIZE", "8") + attribute("SHIRT_SIZE", "huge"), "INVALID_ATTRIBUTE_VALUE"],
    [attribute("DATE_OF_BIRTH", "2020-02-30"), "INVALID_ATTRIBUTE_VALUE"],
    [attribute("GENDER", "FEMALE", "MALE"), "MULTIPLE_VALUES_NOT_ALLOWED"],
  ];
  for (const [attributes, code] of refused) assert.equal(await save(attributes), code);
  assert.deepEqual((await people()).at(-1).attributes, [{ key: "SHOE_SIZE", values: [{ value: "9" }] }]);

  assert.equal(await codeOf(`buyerProfileDelete(profileId: "${child.id}")`), undefined);
  assert.deepEqual(await people(), [own, ...others]);
});
