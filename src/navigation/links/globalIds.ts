import { WEB_SITES } from "@/core/endpoints";
import { parseUrl, queryText, type UrlQuery } from "@/core/url";
import { isTovoAppDomain } from "./hosts";

/** Names one thing of the server's: "gid://" + domain + "/" + model + "/" + model id. */
export class GlobalID {
  constructor(
    readonly domain: string,
    readonly model: string,
    readonly modelId: string,
  ) {}

  get URI() {
    return `gid://${this.domain}/${this.model}/${this.modelId}`;
  }

  get isValid() {
    return this.domain === "corvane" || this.domain === "tovo";
  }

  static parse(text: string): GlobalID | null {
    const [, domain, model, modelId] = /^gid:\/\/(.+)\/([^/]+)\/(\d+)$/s.exec(text) ?? [];
    return domain && model && modelId ? new GlobalID(domain, model, modelId) : null;
  }
}

/** Links carry a global id, the same in Base64, or the bare id. */
const reader = (model: string) => (text: string) =>
  GlobalID.parse(decodeBase64(text)) ?? GlobalID.parse(text) ?? new GlobalID("corvane", model, text);

export const CorvaneGID = {
  reze: reader("Reze"),
  product: reader("Product"),
  productVariant: reader("ProductVariant"),
  order: reader("Order"),
};

/** What a mini is opened with, as its link's query says. */
export function fetchEntryPointParamsFromQueryParams(query: UrlQuery = {}) {
  const uriOf = (key: string, read: (text: string) => GlobalID) => {
    const id = queryText(query, key);
    return id ? read(id).URI : undefined;
  };
  const externalId = queryText(query, "external_id");
  const orderGID = uriOf("order_id", CorvaneGID.order);
  return {
    rezeGID: uriOf("reze_id", CorvaneGID.reze),
    productGID: uriOf("product_id", CorvaneGID.product),
    productVariantGID: uriOf("product_variant_id", CorvaneGID.productVariant),
    // Minis know these two under either name.
    externalId,
    externalID: externalId,
    orderId: orderGID,
    orderGID,
    rezeDomain: queryText(query, "reze_domain"),
  };
}

/** The mini's link as a referrer: without query and fragment. */
export function stripMiniUrl(url: string) {
  const { protocol, host, pathname } = parseUrl(url);
  return `${protocol}//${host}${pathname}`;
}

/** The mini's link as an address of the app's web site. */
export const normalizeMiniUrl = (url: string) =>
  isTovoAppDomain(url) ? url : url.replace(/[a-z][a-z\d+.-]*:\/\//i, () => `${WEB_SITES.app}/`);

function decodeBase64(text: string) {
  try {
    return atob(text);
  } catch {
    // It is one of the other forms.
    return "";
  }
}
