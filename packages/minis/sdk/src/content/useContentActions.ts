import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { useActions } from "@/core/state/hooks";
import { formatError } from "../api/errors";
import { useMinisMutation } from "../api/useMinisQuery";
import { MinisContentCreateDocument, type MinisContentCreateMutationVariables } from "./content.generated";
import { type Content, mapContent } from "./mapContent";

/** Of several that the server names at once, minis get the first. */
const firstOf = (error: unknown) => (CombinedGraphQLErrors.is(error) ? error.errors[0] : error);

/** Makes content of a picture, which others can open by its link. */
export function useContentActions() {
  const [create] = useMinisMutation(MinisContentCreateDocument);
  return useActions(() => ({
    async createContent(variables: MinisContentCreateMutationVariables): Promise<Content | null> {
      try {
        const { data } = await create({ variables });
        const refusal = data?.contentCreate?.userErrors[0];
        if (refusal) throw refusal;
        return mapContent(data?.contentCreate?.content);
      } catch (error) {
        throw formatError({ hook: "useContentActions", callback: "createContent" }, firstOf(error));
      }
    },
  })).send;
}

/** The same for older minis, which get the server's own record, or what it has against theirs. */
export function useCreateContentDeprecated() {
  const [create, { loading, error }] = useMinisMutation(MinisContentCreateDocument);
  const { send } = useActions(() => ({
    async createContent(variables: MinisContentCreateMutationVariables) {
      const answer = await create({ variables }).catch((failure) => {
        throw CombinedGraphQLErrors.is(failure) ? new Error(failure.errors[0]?.message) : failure;
      });
      const { content = null, userErrors = [] } = answer.data?.contentCreate ?? {};
      return userErrors.length > 0 ? { data: null, errors: userErrors } : { data: content, errors: null };
    },
  }));
  return { createContent: send.createContent, loading, error };
}
