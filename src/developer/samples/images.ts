import type { Image } from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { faker } from "./generator";
import type { Sample } from "./Sample";

export const SAMPLE_IMAGE_URL = `${CDN_ORIGIN}/cdn/category-3`;
export const SAMPLE_THUMBHASH = "3OcRJYB4d3h/iIeHeEh3eIhw+j2wAAAA";

const altWords = ["Product", "Image", "Preview", "Photo", "View", "Display"];
const sampleAltText = Array.from({ length: 3 }, () => faker.helpers.arrayElement(altWords)).join(" ");

type ImageOptions = Partial<Omit<Image, "__typename">>;

/** As older answers have it: an address for each size, and none beside them. */
export const createServerImageResponse = ({
  altText = sampleAltText,
  url = SAMPLE_IMAGE_URL,
  height = 400,
  width = 300,
  sensitive = false,
  thumbhash = null,
}: ImageOptions = {}) => ({
  __typename: "Image" as const,
  height,
  width,
  altText,
  sensitive,
  xsUrl: url,
  xxsmUrl: url,
  xsmUrl: url,
  smUrl: url,
  sUrl: url,
  mUrl: url,
  lUrl: url,
  xlUrl: url,
  thumbhash,
});

export const createServerProductImageResponse = ({
  altText = sampleAltText,
  url = SAMPLE_IMAGE_URL,
  height = 400,
  width = 300,
  sensitive = false,
  thumbhash = null,
}: ImageOptions = {}) =>
  ({
    __typename: "Image",
    height,
    width,
    altText,
    url,
    sensitive,
    thumbhash,
  }) satisfies Sample<Image>;
