import { keepFile } from "./outsideFiles.mts";
import { askOwn, type Call } from "./routes.mts";

const SIDE = 1024;

/** Somebody who stands in the middle of the photo, with room around them. */
const figure = `<ellipse cx="512" cy="345" rx="165" ry="235"/>
<path d="M150 930C150 660 330 560 512 560S874 660 874 930Z"/>`;

/** A photo without its background, or what passes for it: a figure cut out of its middle. */
export async function cutOut(address: unknown, call: Call) {
  const photo = await photoAt(String(address), call);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 ${SIDE} ${SIDE}">
<filter id="soft"><feGaussianBlur stdDeviation="8"/></filter>
<mask id="figure"><g fill="#fff" filter="url(#soft)">${figure}</g></mask>
<image href="${photo}" width="${SIDE}" height="${SIDE}" preserveAspectRatio="xMidYMid slice" mask="url(#figure)"/>
</svg>`;
  const path = keepFile({ type: "image/svg+xml", content: svg }, "svg");
  return {
    url: new URL(path, call.url).href,
    content_type: "image/svg+xml",
    width: SIDE,
    height: SIDE,
  };
}

/** As a data address: a picture within a picture can't come from elsewhere. */
async function photoAt(address: string, call: Call) {
  if (/^data:image\/[\w+]+;base64,[\w+/=]+$/.test(address)) return address;
  const answer = URL.canParse(address) ? await askOwn(new URL(address), call) : undefined;
  const type = answer?.headers.get("content-type") ?? "";
  if (!answer?.ok || !type.startsWith("image/")) throw new Error("Failed to load the image.");
  return `data:${type};base64,${Buffer.from(await answer.arrayBuffer()).toString("base64")}`;
}
