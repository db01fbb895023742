import { Palette } from "@/core/theme/palette";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { SectionType } from "./sectionTypes";

/** How a merchant wants to be seen. */
export interface VisualTheme {
  brandSettings?: {
    colors?: { primary?: string | null; statusBarStyle?: string | null } | null;
    headerTheme?: {
      coverImage?: ImageRecord | null;
      thumbnailImage?: ImageRecord | null;
      videoUrl?: string | null;
      startingScrimColor?: string | null;
      endingScrimColor?: string | null;
    } | null;
    logos?: { logoImage?: ImageRecord | null } | null;
  } | null;
}

interface PresentedReze {
  id: string;
  name?: string | null;
  visualTheme?: VisualTheme | null;
}

const { D93, L0 } = Palette.Grayscale;

/** The header of a store's page, in the shape of the sections that the server gives. */
export function makeHeaderSection(reze: PresentedReze | null | undefined) {
  if (!reze) return undefined;
  const id = `header-section-${reze.id}`;
  const media = makeMedia(reze);
  const hasMedia = !!(media.coverImage || media.thumbnailImage || media.videoUrl);
  return {
    __typename: SectionType.HEADER,
    id,
    gid: { domain: "tovo", modelId: id },
    renderable: true,
    title: reze.name,
    media,
    style: makeStyle(reze, hasMedia),
  };
}

export function makeMedia({ visualTheme }: PresentedReze) {
  const { headerTheme, logos } = visualTheme?.brandSettings ?? {};
  return {
    coverImage: headerTheme?.coverImage,
    thumbnailImage: headerTheme?.thumbnailImage,
    videoUrl: headerTheme?.videoUrl,
    wordmark: logos?.logoImage,
  };
}

export const makeStyle = ({ visualTheme }: PresentedReze, hasMedia: boolean) =>
  makeStyleFromVisualTheme(visualTheme, hasMedia);

export function makeStyleFromVisualTheme(visualTheme: VisualTheme | null | undefined, hasMedia: boolean) {
  const { colors, headerTheme } = visualTheme?.brandSettings ?? {};
  const statusBar = colors?.statusBarStyle ?? undefined;
  if (hasMedia) {
    const { startingScrimColor, endingScrimColor } = headerTheme ?? {};
    const overlay =
      startingScrimColor && endingScrimColor ? { startingScrimColor, endingScrimColor } : undefined;
    return { statusBar, backgroundColor: D93, foregroundColor: L0, overlay };
  }
  return {
    statusBar,
    backgroundColor: colors?.primary ?? undefined,
    foregroundColor: statusBar && (statusBar === "light-content" ? "#ffffff" : "#000000"),
    overlay: undefined,
  };
}
