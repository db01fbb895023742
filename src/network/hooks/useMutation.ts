/**
 * `const [save, { loading }] = useMutation(document)`. `save` rejects when the request fails, and also when the
 * server answers with errors; with `errorPolicy: "all"` those come back as the result's `error` instead.
 */
export { useMutation } from "@apollo/client/react";
