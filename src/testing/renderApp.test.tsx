import { screen } from "@testing-library/react-native";
import { useEffect, useState } from "react";
import { Text } from "react-native";
import { renderApp } from "./renderApp";

function Asker({ url, body }: { url: string; body?: object }) {
  const [answer, setAnswer] = useState("…");
  useEffect(() => {
    fetch(url, { method: "POST", body: JSON.stringify(body) })
      .then((response) => response.json())
      .then((json) => setAnswer(JSON.stringify(json)))
      .catch((error) => setAnswer(String(error)));
  }, [url, body]);
  return <Text>{answer}</Text>;
}

const greet = { query: "query Greet($name: String) { greeting }", variables: { name: "Ida" } };

test.each([
  ["an operation", "/graphql", greet, '{"data":{"greeting":"Hello Ida"}}'],
  ["a path", "https://example.com/api/tea?hot=1", undefined, '{"kind":"green"}'],
  [
    "nothing, like a lost connection",
    "/api/other",
    undefined,
    "TypeError: The test gives no answer for /api/other",
  ],
])("the network answers %s", async (_case, url, body, shown) => {
  const network = {
    Greet: ({ name }: { name?: string }) => ({ greeting: `Hello ${name}` }),
    "/api/tea": { kind: "green" },
  };
  const { requests } = await renderApp(<Asker url={url} body={body} />, { network });
  await screen.findByText(shown);
  expect(requests).toHaveLength(1);
});
