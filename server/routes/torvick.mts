// Torvick: shows somebody in a product. Nothing is generated: their face is set on the product's picture.
import { randomUUID } from "node:crypto";
import { faceNamed } from "../faces.mts";
import { keepFile } from "../outsideFiles.mts";
import { askOwn, type Routes, refuse } from "../routes.mts";
import { productById, variantById } from "../samples/catalogue.mts";
import { drawPicture } from "../samples/pictures.mts";
import { runState } from "../state.mts";

/** How often is asked for a picture before it is there. */
const WAITS = 2;

type TryOn = { picture: string; asked: number };
const tryOns = runState("tryOns", () => new Map<string, TryOn>());

const PATH = "/torvick/api/corvane/virtualTryOn/polling";

const routes: Routes = {
  [`POST ${PATH}/faceGenerateViaUpload`]: async ({ request }) => {
    const form = await request.formData();
    const image = form.get("image");
    if (!image || typeof image === "string") return refuse(400, "There is no photo.");
    return begin(form.get("corvaneId"), dataAddress(image.type, await image.arrayBuffer()));
  },

  [`POST ${PATH}/faceGenerateViaLink`]: async (call) => {
    const { corvaneId, facePhotoUrl } = await call.request.json();
    const answer = URL.canParse(facePhotoUrl) ? await askOwn(new URL(facePhotoUrl), call) : undefined;
    if (!answer?.ok) return refuse(400, "There is no face at this address.");
    return begin(
      corvaneId,
      dataAddress(answer.headers.get("content-type") ?? "", await answer.arrayBuffer()),
    );
  },

  [`GET ${PATH}/result`]: ({ url }) => {
    const tryOn = tryOns().get(url.searchParams.get("generationId") ?? "");
    if (!tryOn) return refuse(404, "There is no such generation.");
    if (tryOn.asked++ < WAITS) return Response.json({ status: "processing" });
    return Response.json({ status: "done", imageUrl: new URL(tryOn.picture, url).href });
  },

  "GET /torvick/avatars/*": ({ rest }) => {
    const face = faceNamed(rest);
    if (!face) return refuse(404, "There is nobody of this name.");
    return new Response(face as BodyInit, { headers: { "content-type": "image/webp" } });
  },
};
export default routes;

const dataAddress = (type: string, content: ArrayBuffer) =>
  `data:${type};base64,${Buffer.from(content).toString("base64")}`;

function begin(corvaneId: unknown, face: string) {
  const id = String(corvaneId);
  const variant = variantById(id);
  const product = id.includes("/ProductVariant/") ? variant?.product : productById(id);
  const shown = (product === variant?.product && variant?.variant.image) || product?.images[0];
  if (!shown) return refuse(404, "There is no such product.");
  const picture = keepFile({ type: "image/svg+xml", content: compose(shown.url, face) }, "svg");
  const generationId = randomUUID();
  tryOns().set(generationId, { picture, asked: 0 });
  return Response.json({ generationId });
}

/** Clothes fill the picture's middle: the face goes above their neckline. */
function compose(productUrl: string, face: string) {
  const garment = Buffer.from(drawPicture(productUrl.replace("/cdn/", ""), 1440) ?? "").toString("base64");
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1440" viewBox="0 0 1080 1440">
<clipPath id="head"><ellipse cx="540" cy="250" rx="150" ry="175"/></clipPath>
<image x="-180" width="1440" height="1440" href="data:image/svg+xml;base64,${garment}"/>
<image x="365" y="75" width="350" height="350" preserveAspectRatio="xMidYMid slice" clip-path="url(#head)" href="${face}"/>
</svg>`;
}
