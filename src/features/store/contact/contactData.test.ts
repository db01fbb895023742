import type { BrokerContactMethod } from "@app/schema";
import "@/app/texts";
import { buildContactData } from "./contactData";

const contact = (method: string, methodTarget: string) => ({
  __typename: "BrokerContact" as const,
  id: method + methodTarget,
  method: method as BrokerContactMethod,
  methodTarget,
});

const opened: string[] = [];
const openers = {
  openInAppLink: async (url: string) => void opened.push(url),
  openSocialLink: async (network: string, target: string) => void opened.push(`${network} ${target}`),
};

test("each way to reach a merchant has one row, in the same order for all merchants", () => {
  const contacts = [
    contact("website", "moss.example"),
    contact("phone", "1"),
    contact("email", "a@moss.example"),
    contact("email", "b@moss.example"),
    contact("pigeon", "Coco"),
  ];
  const rows = buildContactData(contacts, { ...openers, showEmailAddress: true });
  expect(rows.map(({ text }) => text)).toEqual(["a@moss.example", "Call", "Website"]);
});

test.each([
  ["email", "a@moss.example", "mailto:a@moss.example"],
  ["phone", "+1 555 0142", "tel:+15550142"],
  ["website", "moss.example", "https://moss.example"],
  ["facebook", "@moss", "https://www.facebook.com/moss"],
  ["facebook", "https://www.facebook.com/moss/", "https://www.facebook.com/moss/"],
  ["instagram", "moss", "instagram moss"],
])("%s %s opens %s", async (method, target, url) => {
  opened.length = 0;
  await buildContactData([contact(method, target)], openers)[0]?.onPress();
  expect(opened).toEqual([url]);
});
