import type { ContentIdentifierInput } from "@app/minis-schema";
import {
  generateTokenDocument,
  MinisContentCreateDocument,
  type MinisContentCreateMutationVariables,
  MinisContentItemsDocument,
  MinisMissingApolloContextError,
  useMinisApolloContext,
} from "@app/minis-sdk";
import { firstGraphQLError } from "./firstGraphQLError";

/** What pages make for others to see, and the token by which their own servers know the user. */
export function useContentOperations() {
  const client = useMinisApolloContext()?.minisApolloClient;
  const clientOrThrow = () => {
    if (!client) throw new MinisMissingApolloContextError();
    return client;
  };
  return {
    async createContent(content: MinisContentCreateMutationVariables) {
      const { title, imageUrl, description, productIds, externalId, visibility } = content;
      const variables = { title, imageUrl, description, productIds, externalId, visibility };
      const { data } = await clientOrThrow()
        .mutate({ mutation: MinisContentCreateDocument, variables })
        .catch(firstGraphQLError);
      const created = data?.contentCreate;
      if (!created?.content) throw new Error("Failed to create content");
      return { data: created.content, userErrors: created.userErrors };
    },
    async getContent({ identifiers }: { identifiers: ContentIdentifierInput | ContentIdentifierInput[] }) {
      const variables = { identifiers: [identifiers].flat() };
      const { data } = await clientOrThrow()
        .query({ query: MinisContentItemsDocument, variables })
        .catch(firstGraphQLError);
      if (!data?.content) throw new Error("Failed to get content");
      return { data: data.content };
    },
    /** It can be missing: then the errors tell why. */
    async generateUserToken() {
      const { data } = await clientOrThrow()
        .mutate({ mutation: generateTokenDocument })
        .catch(firstGraphQLError);
      if (!data?.userTokenGenerate) throw new Error("Failed to generate token");
      const { token, expiresAt, userState, userErrors } = data.userTokenGenerate;
      return { data: { token, expiresAt, userState }, userErrors };
    },
  };
}
