import {
  contentByExternalId,
  contentByPublicId,
  keepContent,
  type MinisContent,
} from "../../minisContent.mts";
import { productById } from "../../samples/catalogue.mts";
import type { Answers } from "../../schema.mts";
import { miniOf } from "../asking.mts";

type Wish = {
  title: string;
  imageUrl: string;
  description?: string | null;
  productIds?: string[] | null;
  externalId?: string | null;
  visibility?: string[] | null;
};
type Identifier = { publicId?: string | null; externalId?: string | null };

const refused = (code: string, message: string) => ({ content: null, userErrors: [{ code, message }] });

const answers: Answers = {
  Query: {
    content: (_, { identifiers }: { identifiers: Identifier[] }, context) =>
      identifiers.flatMap(
        ({ publicId, externalId }) =>
          (publicId && contentByPublicId(publicId)) ||
          (externalId && contentByExternalId(miniOf(context), externalId)) ||
          [],
      ),
  },

  Mutation: {
    contentCreate(_, { title, imageUrl, ...wish }: Wish, context) {
      const { description = null, productIds = null, externalId = null, visibility } = wish;
      const mini = miniOf(context);
      if (externalId && contentByExternalId(mini, externalId))
        return refused("DUPLICATE_EXTERNAL_ID", "There is content with this id already.");
      if (productIds?.some((id) => !productById(id)))
        return refused("INELIGIBLE_PRODUCTS", "Some of these products can't be shown.");
      const rest = { description, productIds, externalId, visibility: visibility ?? [] };
      return { content: keepContent({ mini, title, imageUrl, ...rest }) };
    },
  },

  Content: {
    status: () => "READY",
    shareableUrl: ({ publicId }: MinisContent, _, { appOrigin, origin }) =>
      `${appOrigin ?? origin}/mc/${publicId}`,
    image: ({ imageUrl }: MinisContent) => ({ url: imageUrl, altText: null, width: null, height: null }),
    products: ({ productIds }: MinisContent) => productIds?.map(productById) ?? null,
  },
};
export default answers;
