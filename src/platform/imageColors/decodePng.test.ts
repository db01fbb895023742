import { decodePng } from "./decodePng";

/** The same 5 by 5 pixels, as other programs write them. */
const pictures: [string, number, string][] = [
  [
    "differences from the left",
    4,
    "iVBORw0KGgoAAAANSUhEUgAAAAUAAAAFCAYAAACNbyblAAAAZklEQVR4AQXBQQqBURiG0fdL0pMkA0kGkgykPxuwEhMT+7g3E1ObsAOLsA3LeGbOqeTbKRsjw9gwMTWs352pjZlhbliYut4fnaWNlWFt2Jh6/m6drY2dYW84mPq8Lp2jjZNhMJzNH5f5IUPaQsthAAAAAElFTkSuQmCC",
  ],
  [
    "differences from the mean",
    4,
    "iVBORw0KGgoAAAANSUhEUgAAAAUAAAAFCAYAAACNbyblAAAAdElEQVR4AQFpAJb/AwAAyIAJAV2/DgRagBIHVoAXDFOAAy0ZQUAbF+tAGx3rABsj6wAbKesAA0RYMEAbNetAGzvrABtB6wAbR+sAA1qvHkAbU+tAG9nrABvf6wAb5esAA3EgDUAbcetAG3frABt96wAbA+sAKKcgl7Y52V8AAAAASUVORK5CYII=",
  ],
  [
    "differences from the nearest",
    4,
    "iVBORw0KGgoAAAANSUhEUgAAAAUAAAAFCAYAAACNbyblAAAAXElEQVR4AQXBQQpBYRhG4SOfdJJkIN0MbpKRvpVYk9iRsR3YxL+Qtww8T8H35SJPl8FVcB2qp4Gb4Da4C+5D9X3gIXgMTsFTqH4MnIPn4CV4DdXvgZ/gLdjBX/gD+5Ae+TGTKvoAAAAASUVORK5CYII=",
  ],
  [
    "16 bits, without alpha",
    3,
    "iVBORw0KGgoAAAANSUhEUgAAAAUAAAAFEAIAAABSnW3xAAAAcklEQVR4AQ3BsQmEQBRAwRNX5CEiBiJygYgYya/EmqzJ2A5sYgt5YHA3kz5/zwNFoVCWClWlUNeaIqYpZ2gahbZV6DqFvtcUcRw5wzAojKPCNCl8v5oizjNnmGeFZVFYV4Vt0xRxXTnDfSvsu0KEwvvqDzt2O9+vdqOpAAAAAElFTkSuQmCC",
  ],
];

test.each(pictures)("a PNG with %s", (_, channels, text) => {
  const { width, height, rgba } = decodePng(Uint8Array.from(Buffer.from(text, "base64")));
  expect([width, height]).toEqual([5, 5]);
  for (let i = 0; i < 25; i++) {
    const pixel = [i * 9, (i * i) % 256, 200 - i * 7, i % 5 ? 255 : 128];
    expect(Array.from(rgba.slice(i * 4, i * 4 + channels))).toEqual(pixel.slice(0, channels));
  }
});
