// The minis that the server knows, and what they show in the app's pages. Each has a file in `places/`.
import { createHash } from "node:crypto";
import type { MiniEntryPointLocationEnum, MiniScopeEnum } from "@app/schema";
import { loadModules } from "../modules.mts";
import type { Order } from "../orders.mts";
import type { SampleProduct, SampleStore } from "../samples/catalogue.mts";
import { exactly, type Typed } from "../samples/feed/parts.mts";
import type { ObjectName } from "../samples/objects.mts";
import { picture } from "../samples/pictures.mts";
import type { User } from "../sessions.mts";
import { hasHidden } from "./users.mts";

/** The page that asks. One of a product or an order has its store, too. */
export type Page = { user: User; store?: SampleStore; product?: SampleProduct; order?: Order };

/** One of the types of `MiniEntryPoint`. */
export type WayIn = Typed & { location: MiniEntryPointLocationEnum };

export type SampleMini = {
  handle: string;
  name: string;
  description?: string;
  partnerName?: string;
  legalNotice?: string;
  icon?: { hue: number; object: ObjectName };
  /** Not released yet. */
  preview?: boolean;
  /** It opens without a product, a store or a link: so it stands in the list of all. */
  isListed?: boolean;

  /** A web page, from `samples/web-minis/<handle>/`. The next ones are only for these. */
  isWeb?: boolean;
  /** Its bundle isn't the one that was published. */
  isDamaged?: boolean;
  permissions?: string[];
  trustedDomains?: string[];
  scopes?: MiniScopeEnum[];
  /** The server takes no yes to its scopes. */
  isRefused?: boolean;
  platformVersion?: string;

  waysIn?: (page: Page) => WayIn[];
  /** The data of its blocks, by target, as its own query for the place asks for them. */
  blocks?: (page: Page) => { [target: string]: unknown };
  /** The films of its button on the home feed. */
  filmsOnHome?: () => unknown[];
  /** What its partner keeps with the store, by namespace and key. */
  metafields?: (store: SampleStore) => { [namespace: string]: { [key: string]: string } };
};

const known = new Map<string, SampleMini>();

export async function loadPlaces() {
  const files = await loadModules<{ default: SampleMini }>("minis/places");
  known.clear();
  for (const { default: mini } of files) known.set(mini.handle, mini);
}

export const allMinis = () => [...known.values()];
export const miniByHandle = (handle: string) => known.get(handle);

/** What the user has agreed to and the bundle's address are added when they are asked for. */
export function answerMini({ handle, name, icon, scopes = [], isWeb, ...mini }: SampleMini) {
  const hash = createHash("sha1").update(handle).digest("hex");
  return exactly({
    __typename: "Mini",
    id: handle,
    uuid: hash.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*/, "$1-$2-$3-$4-$5"),
    handle,
    name,
    miniIcon: icon && picture(`mini-${handle}`, "logo", icon.hue, [icon.object], name),
    description: mini.description,
    partnerName: mini.partnerName,
    legalNotice: mini.legalNotice,
    preview: Boolean(mini.preview),
    permissions: mini.permissions,
    trustedDomains: mini.trustedDomains,
    platformVersion: mini.platformVersion,
    scopesV2: scopes.map((scope) => ({ name: scope })),
  });
}

/** Without what the user doesn't want to see again. */
export function waysInto(page: Page, ...locations: MiniEntryPointLocationEnum[]) {
  const owner = page.product
    ? { __typename: "DiscoveryProduct", ...page.product }
    : page.store && { __typename: "Reze", ...page.store };
  return allMinis().flatMap((mini) =>
    (mini.waysIn?.(page) ?? [])
      .filter(({ location }) => locations.includes(location))
      .map(({ items, ...way }) =>
        exactly({
          ...way,
          mini: answerMini(mini),
          owner,
          items: (items as { externalId?: string }[] | undefined)?.filter(
            ({ externalId }) => !externalId || !hasHidden(page.user, mini.handle, externalId),
          ),
        }),
      ),
  );
}

export function metafieldOf(store: SampleStore, namespace: string, key: string) {
  const found = allMinis().map((mini) => mini.metafields?.(store)[namespace]?.[key]);
  return found.find((value) => value !== undefined);
}

export const blocksOn = (page: Page, targets: string[]) =>
  allMinis().flatMap((mini) =>
    Object.entries(mini.blocks?.(page) ?? {})
      .filter(([target, data]) => targets.includes(target) && data !== undefined)
      .map(([target, data]) => ({ mini: answerMini(mini), target, data, errors: null })),
  );
