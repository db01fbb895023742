// All of the package "graphql" that the app and its GraphQL client use: Metro puts this file in its place.
export { OperationTypeNode } from "graphql/language/ast";
export { Kind } from "graphql/language/kinds";
export { isSelectionNode } from "graphql/language/predicates";
export { print } from "graphql/language/printer";
export { BREAK, visit } from "graphql/language/visitor";
