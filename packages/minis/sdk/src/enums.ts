// The minis API's own come from its schema.
export {
  ContentCreateUserErrorCode,
  ContentStatus,
  ContentVisibility,
  CurrencyCode,
  ImageContent,
  MediaContent,
  ProductApparelSizeFilter,
  ProductColorFilter,
  ProductGenderFilter,
  ProductSearchSortBy,
  ProductShoeSizeFilter,
  UserMetafieldsDeleteUserErrorCode,
  UserMetafieldsSetUserErrorCode,
  UserState,
  UserTokenGenerateUserErrorCode,
} from "@app/minis-schema";

export const Gender = { Male: "MALE", Female: "FEMALE", Neutral: "NEUTRAL" } as const;
export type Gender = (typeof Gender)[keyof typeof Gender];
