import type { ImageRecord } from "@/shared/components/images/imageRecord";

interface Props {
  image?: ImageRecord | null;
  /** Where there is no picture. */
  title?: string;
  compactHeight?: boolean;
  color?: string;
}

// TODO(feed underlays)
export const WordmarkOverlay = (_: Props) => null;
