// Answers for fields that nobody wrote yet: believable by the field's name, the same in every run.
import {
  type GraphQLOutputType,
  type GraphQLResolveInfo,
  getNullableType,
  isAbstractType,
  isEnumType,
  isListType,
  isObjectType,
} from "graphql";
import { answerOrder } from "./answerOrder.mts";
import { ordersOf } from "./orders.mts";
import { listsOf } from "./productLists.mts";
import { products, stores } from "./samples/catalogue.mts";
import { categories } from "./samples/categories.mts";
import { between, numberFrom, pick } from "./samples/seeded.mts";
import type { User } from "./sessions.mts";

const SEED = Symbol("seed");
const LIST_LENGTH = 3;
const DAY = 86_400_000;

const FIRST_NAMES = ["Maya", "Jonas", "Priya", "Theo", "Amara", "Lucas", "Ines", "Noah", "Yuki", "Clara"];
const LAST_NAMES = ["Lindqvist", "Okafor", "Moreau", "Tanaka", "Alvarez", "Novak", "Bennett", "Rossi"];
const PHRASES = [
  "Made for slow mornings",
  "New this week",
  "Picked for you",
  "Back in stock",
  "Small batch, big comfort",
  "Everyday favorites",
];
const SENTENCES = [
  "Soft, sturdy and easy to care for. It gets better with every year of use.",
  "Arrived two days early and looks even nicer than in the pictures.",
  "A calm color, a clean line, and room for everything you carry.",
  "Made in small batches by people who use what they make.",
];
const CITIES = ["Portland", "Austin", "Denver", "Savannah", "Madison", "Oakland"];

/** What belongs to users is picked from what this one has. */
export function sampleAnswer(parent: unknown, args: object, info: GraphQLResolveInfo, user?: User): unknown {
  const { [SEED]: seed, id } = (parent ?? {}) as { [SEED]?: string; id?: string };
  const type = info.parentType.name;
  return sample(
    info.returnType,
    `${seed ?? id ?? ""}/${type}.${info.fieldName}${JSON.stringify(args)}`,
    info,
    user,
  );
}

function sample(outer: GraphQLOutputType, seed: string, info: GraphQLResolveInfo, user?: User): unknown {
  const type = getNullableType(outer);
  if (isListType(type)) {
    if (/errors$/i.test(info.fieldName)) return [];
    return Array.from({ length: LIST_LENGTH }, (_, index) =>
      sample(type.ofType, `${seed}[${index}]`, info, user),
    );
  }
  if (/errors?$/i.test(info.fieldName) && type === outer) return null;
  if (isEnumType(type)) return pick(type.getValues(), seed).name;
  if (isAbstractType(type)) {
    const { name } = pick(info.schema.getPossibleTypes(type), seed);
    return { __typename: name, ...sampleObject(name, seed, user) };
  }
  if (isObjectType(type)) return sampleObject(type.name, seed, user);
  switch (type.name) {
    case "Boolean":
      return /^(success|available|enabled|eligible|valid|can[A-Z])/.test(info.fieldName);
    case "Int":
      return /(height|width)$/i.test(info.fieldName) ? 800 : between(1, 24, seed);
    case "Float":
      return /rating|score/i.test(info.fieldName) ? between(38, 50, seed) / 10 : between(1, 200, seed);
    case "JSON":
      return {};
    case "ID":
      return String(numberFrom(seed));
    default:
      return sampleText(info.parentType.name, info.fieldName, seed);
  }
}

function sampleObject(typeName: string, seed: string, user?: User): object {
  switch (typeName) {
    case "Image":
      return pick(products, seed).images[0] ?? {};
    case "MoneyV2":
      return pick(products, seed).price;
    case "Reze":
    case "MarketplaceReze":
      return pick(stores, seed);
    case "DiscoveryProduct":
    case "MarketplaceProduct":
      return pick(products, seed);
    case "StorefrontProductVariant":
    case "ProductVariant":
      return pick(pick(products, seed).variants, seed);
    case "ProductCategory":
      return pick(categories, seed);
    case "Order":
      return user ? answerOrder(user, pick(ordersOf(user), seed)) : {};
    case "ProductList":
      return user ? pick(listsOf(user), seed) : {};
    case "PageInfo":
      return { hasNextPage: false, hasPreviousPage: false, startCursor: null, endCursor: null };
    default:
      return { [SEED]: seed };
  }
}

function sampleText(typeName: string, fieldName: string, seed: string): string {
  const is = (pattern: RegExp) => pattern.test(fieldName);
  if (is(/(At|Date|Time|On)$/)) return new Date(today() + sampleDays(fieldName, seed) * DAY).toISOString();
  if (is(/(image|logo|thumbnail|cover|avatar|picture)\w*url/i))
    return pick(products, seed).images[0]?.url ?? "";
  if (is(/ur[li]$/i)) return `https://${pick(stores, seed).handle}.example/`;
  if (is(/amount|price|total/i)) return pick(products, seed).price.amount;
  if (is(/currency/i)) return "USD";
  if (is(/colou?r|hex/i)) return pick(stores, seed).color;
  if (is(/e-?mail/i)) return `${pick(FIRST_NAMES, seed).toLowerCase()}@mail.example`;
  if (is(/phone/i)) return `+1 555 01${between(10, 99, seed)}`;
  if (is(/first_?name/i)) return pick(FIRST_NAMES, seed);
  if (is(/last_?name/i)) return pick(LAST_NAMES, seed);
  if (is(/country/i)) return "US";
  if (is(/city/i)) return pick(CITIES, seed);
  if (is(/(zip|postal)/i)) return String(between(10_000, 99_999, seed));
  if (is(/(handle|slug)$/i)) return pick(stores, seed).handle;
  if (is(/(token|cursor|uuid|code|key|number|id)$/i)) return numberFrom(seed).toString(36).toUpperCase();
  if (is(/(description|body|text|summary|message|content)$/i)) return pick(SENTENCES, seed);
  if (/reze|merchant|store(?!front)/i.test(typeName) && is(/name|title/i)) return pick(stores, seed).name;
  if (/product|variant|item/i.test(typeName) && is(/name|title/i)) return pick(products, seed).title;
  if (is(/name$/i)) return `${pick(FIRST_NAMES, seed)} ${pick(LAST_NAMES, `${seed}last`)}`;
  return pick(PHRASES, seed);
}

function sampleDays(fieldName: string, seed: string) {
  const isAhead = /(expire|end|due|until|estimated|delivery|eta|next)/i.test(fieldName);
  return isAhead ? between(1, 14, seed) : -between(1, 60, seed);
}

const today = () => Math.floor(Date.now() / DAY) * DAY;
