// Services and minis that users share data with.
import { randomUUID } from "node:crypto";
import type { ClientConnectionDirection, ClientType, ConferrableScopeEnum } from "@app/schema";
import type { ObjectName } from "./samples/objects.mts";
import { picture } from "./samples/pictures.mts";
import { type User, users } from "./sessions.mts";
import { runState, userHistory } from "./state.mts";

type Partner = {
  handle: string;
  name: string;
  type: ClientType;
  direction: ClientConnectionDirection;
  scopes: ConferrableScopeEnum[];
  logo: { hue: number; object: ObjectName };
  descriptionShort: string;
  ctaUrl?: string;
  /** Has no page on which the user could end it. */
  isEndedInApp?: boolean;
};

const partners: Partner[] = [
  {
    handle: "amazon",
    name: "Amazon",
    type: "PARTNER",
    direction: "IN",
    scopes: ["ORDERS"],
    logo: { hue: 34, object: "gift" },
    descriptionShort: "Shares your orders with Tovo.",
  },
  {
    handle: "parcel-diary",
    name: "Parcel Diary",
    type: "PARTNER",
    direction: "OUT",
    scopes: ["ORDERS", "EMAIL"],
    logo: { hue: 210, object: "notebook" },
    descriptionShort: "Keeps a diary of what you buy, and reminds you before a return runs out.",
    ctaUrl: "https://parcel-diary.example/",
  },
  {
    handle: "style-quiz",
    name: "Style quiz",
    type: "MINIS_MINI",
    direction: "OUT",
    scopes: ["PROFILE", "SHOPS_FOLLOWS_READ"],
    logo: { hue: 280, object: "dice" },
    descriptionShort: "Suggests looks by the stores you follow.",
    isEndedInApp: true,
  },
  {
    handle: "thrift-circle",
    name: "Thrift Circle",
    type: "PARTNER",
    direction: "IN",
    scopes: ["ORDERS"],
    logo: { hue: 130, object: "scarf" },
    descriptionShort: "Brings what you buy second-hand into your orders.",
  },
  {
    handle: "household-inventory",
    name: "The Complete Household and Wardrobe Inventory Company",
    type: "PARTNER",
    direction: "OUT",
    scopes: [
      "PROFILE",
      "EMAIL",
      "PHONE",
      "ORDERS",
      "FAVORITES",
      "SHOPS_FOLLOWS_READ",
      "SHOPS_RECENT_READ",
      "PRODUCTS_RECENT_READ",
      "PRODUCT_LIST_READ",
      "PAY_ADDRESSES_READ",
      "PAY_CREDIT_CARDS",
      "TOVO_CASH",
    ],
    logo: { hue: 20, object: "couch" },
    descriptionShort: "Lists all that you own, for the insurance.",
    ctaUrl: "https://household-inventory.example/",
    isEndedInApp: true,
  },
];

export const partnerByHandle = (wanted: string) => partners.find(({ handle }) => handle === wanted);

export type Connection = {
  id: string;
  handle: string;
  createdAt: string;
  disconnected: boolean;
  disconnectedAt: string | null;
};

const DAY = 86_400_000;
const newConnection = (handle: string, createdAt = Date.now()): Connection => ({
  id: randomUUID(),
  handle,
  createdAt: new Date(createdAt).toISOString(),
  disconnected: false,
  disconnectedAt: null,
});

/** A guest has none. */
export const connectionsOf = userHistory("connections", ({ email }: User): Connection[] =>
  email
    ? [
        newConnection("parcel-diary", Date.now() - 200 * DAY),
        newConnection("household-inventory", Date.now() - 31 * DAY),
        newConnection("style-quiz", Date.now() - 12 * DAY),
        // It ended before anybody noted when.
        { ...newConnection("thrift-circle", Date.now() - 400 * DAY), disconnected: true },
      ]
    : [],
);

/** Only what the app has words for can be connected in it. */
export const availablePartners = (user: User) =>
  partners.filter(
    ({ handle }) => handle === "amazon" && !connectionsOf(user).some((known) => known.handle === handle),
  );

export function answerConnection({ handle, ...connection }: Connection, origin: string) {
  const partner = partnerByHandle(handle) as Partner;
  const { type, direction, scopes, isEndedInApp } = partner;
  return {
    ...connection,
    handle,
    direction,
    scopes,
    disconnectUrl: isEndedInApp ? null : `${origin}/partners/disconnect?id=${connection.id}`,
    client: {
      name: partner.name,
      logoUrl: logoOf(partner, origin),
      type,
      descriptionShort: partner.descriptionShort,
      ctaUrl: partner.ctaUrl ?? null,
    },
  };
}

export const logoOf = ({ handle, name, logo }: Partner, origin: string) =>
  origin + picture(`partner-${handle}`, "logo", logo.hue, [logo.object], name).url;

/** Answers whether there was one. */
export function removeConnection(user: User, id: string): boolean {
  const all = connectionsOf(user);
  const place = all.findIndex((connection) => connection.id === id);
  if (place >= 0) all.splice(place, 1);
  return place >= 0;
}

/** By the id alone, which nobody can guess: the partner's page knows the user by an account of its own. */
export const connectionById = (id: string) =>
  [...users().values()].flatMap(connectionsOf).find((connection) => connection.id === id);

export function endConnection(connection: Connection) {
  connection.disconnected = true;
  connection.disconnectedAt = new Date().toISOString();
}

export type Request = {
  userId: string;
  handle: string;
  /** Where the window goes back to: the app's own scheme, or the web app. */
  returnTo: string;
};

const requests = runState("connectionRequests", () => new Map<string, Request>());

const RETURN_PATH = "auth/external-connection";

export function requestConnection({ id: userId }: User, handle: string, appOrigin: string | null) {
  const id = randomUUID();
  const returnTo = appOrigin ? `${appOrigin}/${RETURN_PATH}` : `tovoapp://${RETURN_PATH}`;
  requests().set(id, { userId, handle, returnTo });
  return id;
}

/** Only for the user who has asked for it. */
export function findRequest(id: string, shopper: User | undefined) {
  const found = requests().get(id);
  return found && found.userId === shopper?.id ? found : undefined;
}

/** A request is answered once. One that had ended goes on. */
export function answerRequest(id: string, user: User, isAllowed: boolean) {
  const request = findRequest(id, user);
  requests().delete(id);
  if (!request || !isAllowed) return;
  const all = connectionsOf(user);
  const known = all.find(({ handle }) => handle === request.handle);
  if (known) Object.assign(known, { ...newConnection(request.handle), id: known.id });
  else all.unshift(newConnection(request.handle));
}
