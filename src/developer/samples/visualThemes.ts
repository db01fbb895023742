import type { BrandSettings, HeaderTheme, Image, VisualTheme } from "@app/schema";
import { faker, randomPicture } from "./generator";
import type { Sample } from "./Sample";

export const createVisualThemeLogoImage = ({ url = randomPicture() }: { url?: string } = {}) =>
  ({
    __typename: "Image",
    width: null,
    height: null,
    url,
    altText: null,
    sensitive: false,
    thumbhash: null,
  }) satisfies Sample<Image>;

const createHeaderTheme = (id: string) =>
  ({
    __typename: "HeaderTheme",
    id: `header-theme-${id}`,
    coverImage: {
      __typename: "Image",
      altText: null,
      height: null,
      sensitive: false,
      url: "navigate",
      width: null,
    },
    thumbnailImage: {
      __typename: "Image",
      altText: "Northeast",
      height: 11370,
      sensitive: false,
      url: "transform",
      width: 11370,
    },
    wordmark: {
      __typename: "Image",
      altText: "Wooden",
      height: 1024,
      sensitive: false,
      url: "work",
      width: 2048,
    },
    videoUrl: "Money",
    startingScrimColor: "#00000024",
    endingScrimColor: "#000000bf",
  }) satisfies Sample<HeaderTheme, "id">;

export const createBrandSettings = ({ id = "1" }: { id?: string }) =>
  ({
    __typename: "BrandSettings",
    id: `brand-settings-${id}`,
    colors: {
      __typename: "ColorTheme",
      id: `colors-${id}`,
      primary: faker.color.rgb(),
      secondary: faker.color.rgb(),
      secondaryText: "hello, world",
      statusBarStyle: null,
      coverDominant: null,
      logoAverage: null,
      logoDominant: null,
    },
    headerTheme: createHeaderTheme(id),
    logos: createLogoTheme(id),
  }) satisfies Sample<BrandSettings, "id">;

const createLogoTheme = (id: string) => ({
  __typename: "LogoTheme" as const,
  id: `logos-${id}`,
  logoImage: null,
});

/** `id` is that of its store, or any other: all ids of the theme end with it. */
export const createVisualTheme = ({
  id = "1",
  logoImage = createVisualThemeLogoImage(),
  description = faker.lorem.paragraphs(2),
  brandSettings = createBrandSettings({ id }),
  featuredImages = [createVisualThemeLogoImage()],
}: Sample<VisualTheme> = {}) =>
  ({
    __typename: "VisualTheme",
    id: `visual-theme-${id}`,
    logoImage,
    description,
    brandSettings,
    featuredImages,
  }) satisfies Sample<VisualTheme>;
