import {
  type Image,
  type StorefrontExternalVideo,
  StorefrontMediaContentTypeEnum,
  type StorefrontMediaImage,
  type StorefrontModel3d,
  type StorefrontVideo,
  type StorefrontVideoSource,
} from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { faker, randomPicture, randomWords } from "./generator";
import { SAMPLE_IMAGE_URL } from "./images";
import type { Sample } from "./Sample";

export const createMediaImageSource = ({
  url = SAMPLE_IMAGE_URL,
  width = 1920,
  height = 1080,
  sensitive = false,
}: Sample<Image> = {}) => ({ __typename: "Image", url, width, height, sensitive }) satisfies Sample<Image>;

const createMediaImage = () =>
  ({
    __typename: "StorefrontMediaImage",
    id: faker.string.uuid(),
    alt: randomWords(5),
    image: createMediaImageSource({ url: randomPicture() }),
    mediaContentType: StorefrontMediaContentTypeEnum.IMAGE,
  }) satisfies Sample<StorefrontMediaImage>;

export const createMediaVideoSource = ({
  url = `${CDN_ORIGIN}/cdn/lookbook-1.mp4`,
  width = 1080,
  height = 1920,
  format = "mp4",
}: Sample<StorefrontVideoSource> = {}) =>
  ({
    __typename: "StorefrontVideoSource",
    url,
    width,
    height,
    format,
  }) satisfies Sample<StorefrontVideoSource>;

export const createMediaVideo = ({
  id = faker.string.uuid(),
  alt = randomWords(5),
  sources = [createMediaVideoSource()],
  previewImage = createMediaImageSource(),
}: Sample<StorefrontVideo> = {}) =>
  ({
    __typename: "StorefrontVideo",
    id,
    alt,
    sources,
    previewImage,
    mediaContentType: StorefrontMediaContentTypeEnum.VIDEO,
  }) satisfies Sample<StorefrontVideo>;

export const createMediaVideoExternal = ({
  id = faker.string.uuid(),
  alt = randomWords(5),
  embeddedUrl = faker.internet.url(),
  previewImage = createMediaImageSource(),
}: Sample<StorefrontExternalVideo> = {}) =>
  ({
    __typename: "StorefrontExternalVideo",
    id,
    alt,
    embeddedUrl,
    previewImage,
    mediaContentType: StorefrontMediaContentTypeEnum.EXTERNAL_VIDEO,
  }) satisfies Sample<StorefrontExternalVideo>;

interface Media3DOptions extends Omit<Sample<StorefrontModel3d>, "sources"> {
  urls?: { usdz: string; glb: string };
}

export const createMedia3D = ({
  id = faker.string.uuid(),
  alt = "",
  previewImage = createMediaImageSource(),
  urls = { usdz: faker.internet.url(), glb: faker.internet.url() },
}: Media3DOptions = {}) =>
  ({
    __typename: "StorefrontModel3d",
    mediaContentType: StorefrontMediaContentTypeEnum.MODEL_3D,
    id,
    alt,
    previewImage,
    sources: [
      {
        __typename: "StorefrontModel3dSource",
        format: "USDZ",
        mimeType: "model/vnd.usdz+zip",
        url: urls.usdz,
      },
      { __typename: "StorefrontModel3dSource", format: "GLB", mimeType: "model/gltf-binary", url: urls.glb },
    ],
  }) satisfies Sample<StorefrontModel3d>;

/** The pictures of a product. */
export const createProductMedia = () => [createMediaImage(), createMediaImage(), createMediaImage()];
