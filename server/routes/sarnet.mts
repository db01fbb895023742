// A partner who takes a store's returns: the page that draws the mini's screens, its icons, and its service.
import { randomUUID } from "node:crypto";
import { readFileSync } from "node:fs";
import { parse } from "graphql";
import { answerLine } from "../answerOrder.mts";
import { orderOfBuyer, storeOf } from "../orders.mts";
import { iconFile } from "../partners/sarnet/icons.mts";
import { requestReturn, returnInformation, validReturnsOfOrder } from "../returns.mts";
import { type Routes, refuse } from "../routes.mts";
import { picture } from "../samples/pictures.mts";
import { runState } from "../state.mts";

const folder = `${import.meta.dirname}/../partners/sarnet`;
const file = (name: string, type: string) => () =>
  new Response(readFileSync(`${folder}/${name}`), { headers: { "content-type": `${type}; charset=utf-8` } });

const conditions = [
  picture("sarnet-unworn", "centred", 148, ["gift"], "Never worn"),
  picture("sarnet-tried", "centred", 205, ["mirror"], "Tried on at home"),
  picture("sarnet-worn", "centred", 28, ["mountain"], "Worn outside"),
];

/** Photos that shoppers have sent, by their names. */
const photos = runState("sarnetPhotos", () => new Map<string, { type: string; content: Buffer }>());

/** What shoppers want for what they send back, by the return's id. */
type Wish = { resolution: string; comment: string; photos: string[]; delivery: string };
const wishes = runState("sarnetWishes", () => new Map<string, Wish>());

/** The returns by the keys that they were asked for with: a second request with the same one means the same. */
const sentReturns = runState("sarnetReturns", () => new Map<string, string>());

type Buyer = { orderId: string; email: string };
type SentReturn = Buyer &
  Wish & { key: string; lines: { sourceLineItemId: string; quantity: number; returnReason: string }[] };

const find = ({ orderId, email }: Buyer) => orderOfBuyer(orderId.split("/").at(-1) ?? "", email);
const unknown = () => refuse(404, "We don’t know this order.");
const anywhere = { "access-control-allow-origin": "*" };

const PRODUCTS = parse(
  `query SarnetProducts($ids: [ID!]!) {
    nodes(ids: $ids) {
      id
      ... on MarketplaceProduct {
        title
        reze { id }
        options { name values }
        defaultVariant { ...SarnetVariant }
        variants(first: 250) { nodes { ...SarnetVariant } }
      }
    }
  }
  fragment SarnetVariant on ProductVariant {
    id
    title
    isFavorited
    availableForSale
    image { url }
    price { amount currencyCode }
    compareAtPrice { amount currencyCode }
    selectedOptions { name value }
  }`,
  { noLocation: true },
);

const routes: Routes = {
  "GET /sarnet/": file("index.html", "text/html"),
  "GET /sarnet/remote.js": file("remote.js", "text/javascript"),
  "GET /sarnet/returns.js": file("returns.js", "text/javascript"),

  "GET /sarnet/photos/*": ({ rest }) => {
    const photo = photos().get(rest);
    if (!photo) return new Response("No such photo", { status: 404, headers: anywhere });
    return new Response(photo.content as BodyInit, { headers: { "content-type": photo.type, ...anywhere } });
  },

  "GET /sarnet/*": ({ rest }) => {
    const icon = iconFile(rest.replace(/\.svg$/, ""));
    if (!icon) return new Response("Nothing here", { status: 404, headers: anywhere });
    return new Response(icon, { headers: { "content-type": "image/svg+xml", ...anywhere } });
  },

  "POST /sarnet/api/order": async ({ request, url }) => {
    const found = find(await request.json());
    if (!found) return unknown();
    const { user, order } = found;
    const store = storeOf(order);
    const addressOf = (image: { url: string } | null) => image && new URL(image.url, url).href;
    return Response.json({
      store: store.name,
      policyUrl: new URL(`/shops/${store.handle}/policies/refund-policy`, url).href,
      conditions: conditions.map(({ altText, url: address }) => ({
        label: altText,
        value: altText,
        imageUrl: new URL(address, url).href,
      })),
      filmUrl: new URL("/cdn/lookbook-1.mp4", url).href,
      lines: returnInformation(user, order).returnableLineItems.nodes.map(({ quantity, lineItem }) => ({
        id: lineItem.id,
        quantity,
        productId: `gid://corvane/Product/${lineItem.discoveryProduct?.id}`,
        variantId: `gid://corvane/ProductVariant/${lineItem.corvaneVariantId}`,
        title: lineItem.productTitle,
        variant: lineItem.variantTitle,
        price: lineItem.unitPrice,
        imageUrl: addressOf(lineItem.image),
      })),
      returns: validReturnsOfOrder(user, order).map(({ id, status, lines }) => ({
        id,
        status,
        ...wishes().get(id),
        lines: lines.map(({ line, quantity }) => {
          const { title, image } = answerLine(line);
          return { id: line.id, quantity, title, imageUrl: addressOf(image) };
        }),
      })),
      others: store.products.map(({ id }) => `gid://corvane/Product/${id}`),
      productsQuery: PRODUCTS,
    });
  },

  "POST /sarnet/api/returns": async ({ request }) => {
    const { key, lines, resolution, comment, photos, delivery, ...buyer }: SentReturn = await request.json();
    const found = find(buyer);
    if (!found) return unknown();
    const known = sentReturns().get(key);
    if (known) return Response.json({ id: known });
    const made = requestReturn(found.user, found.order, lines);
    if (!made) return refuse(409, "Some of it can’t be returned any more.");
    wishes().set(made.id, { resolution, comment, photos, delivery });
    sentReturns().set(key, made.id);
    return Response.json({ id: made.id });
  },

  "POST /sarnet/widgets/*": async ({ request, rest, url }) => {
    if (!rest.endsWith("/upload-mini")) return new Response(null, { status: 404, headers: anywhere });
    const image = (await request.formData()).get("image");
    if (!image || typeof image === "string") {
      return Response.json({ error: "No image" }, { status: 400, headers: anywhere });
    }
    const name = randomUUID();
    photos().set(name, { type: image.type, content: Buffer.from(await image.arrayBuffer()) });
    return Response.json({ url: new URL(`/sarnet/photos/${name}`, url).href }, { headers: anywhere });
  },
};
export default routes;
