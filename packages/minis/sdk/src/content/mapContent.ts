// The minis API's content as minis get it.
import type { MinisContentImageFragment, MinisContentItemFragment } from "./content.generated";

type Maybe<Value> = Value | null | undefined;

/**
 * Both the type and the filter below come from this list, so a value added here is let through and
 * typed at once.
 */
const visibilities = ["DISCOVERABLE", "LINKABLE"] as const;
type Visibility = (typeof visibilities)[number];

/**
 * Follows from what `mapContent` returns: a field changed there changes the type that minis see.
 */
export type Content = NonNullable<ReturnType<typeof mapContent>>;

export function mapContent(record: Maybe<MinisContentItemFragment>) {
  // `useContent` filters these nulls out, so its list can be shorter than the identifiers asked
  // for, and positions need not match.
  if (!record) return null;
  const { publicId, externalId, title, description, visibility, shareableUrl, image, products } = record;
  return {
    publicId,
    externalId: externalId ?? null,
    title,
    description: description ?? null,
    visibility: mapContentVisibility(visibility),
    shareableUrl: shareableUrl ?? null,
    image: mapContentImage(image),
    products: products ? mapContentProducts(products) : null,
  };
}

/** Without such that are newer than the mini. */
export const mapContentVisibility = (list: Maybe<readonly string[]>) =>
  (list ?? []).filter((each): each is Visibility => visibilities.some((known) => known === each));

/**
 * Optional fields become null rather than undefined, so a missing width has one form.
 */
export const mapContentImage = (image: Maybe<MinisContentImageFragment>) =>
  image
    ? { id: image.id ?? null, url: image.url, width: image.width ?? null, height: image.height ?? null }
    : null;

/**
 * Called just when there is a list, so content with null products stays distinct from content with
 * an empty list.
 */
export const mapContentProducts = (products: NonNullable<MinisContentItemFragment["products"]>) =>
  products.map(({ id, title, featuredImage }) => ({
    id,
    title,
    featuredImage: mapContentImage(featuredImage),
  }));
