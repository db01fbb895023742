// A schema from every file of a folder's `schema/`, answered by every file of its `answers/`.
import { readdirSync, readFileSync } from "node:fs";
import { makeExecutableSchema } from "@graphql-tools/schema";
import {
  defaultFieldResolver,
  type GraphQLEnumType,
  type GraphQLField,
  type GraphQLFieldResolver,
  type GraphQLSchema,
  getNamedType,
  getNullableType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  parse,
  Source,
} from "graphql";
import { loadModules } from "./modules.mts";
import { sampleAnswer } from "./sampleAnswers.mts";
import type { Session, User } from "./sessions.mts";
import { appliesTo, type Switches } from "./switches.mts";

export type Context = {
  /** Who asks; nobody only in fields marked `@public`. */
  user: User;
  session?: Session;
  /** This server as the asking app reaches it. */
  origin: string;
  /** The web app's address; none from a phone. */
  appOrigin: string | null;
  /** Of the request. */
  headers: Headers;
  switches: Switches;
};

// biome-ignore lint/suspicious/noExplicitAny: the arguments and parents are typed by each answer itself.
export type Answers = Record<string, Record<string, GraphQLFieldResolver<any, Context, any>>>;

const NEWER = "NEWER_THAN_THE_APP";

/** The app's own, or that of a folder beside it. */
export async function loadSchema(api: "." | "minis" = "."): Promise<GraphQLSchema> {
  const folder = `${import.meta.dirname}/${api}/schema`;
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter((file) =>
    file.endsWith(".graphql"),
  );
  const areas = await loadModules<{ default: Answers }>(`${api}/answers`);
  const schema = makeExecutableSchema({
    typeDefs: files.sort().map((file) => parse(new Source(readFileSync(`${folder}/${file}`, "utf8"), file))),
    resolvers: areas.map((area) => area.default),
  });
  for (const type of Object.values(schema.getTypeMap())) {
    if (type.name.startsWith("__")) continue;
    if (isObjectType(type)) for (const field of Object.values(type.getFields())) complete(type.name, field);
    if (isEnumType(type)) allowNewerValues(type);
  }
  return schema;
}

/** A value that the schema does not know goes out as it is, and the app may send it back. */
function allowNewerValues(type: GraphQLEnumType) {
  const sent = new Set<unknown>();
  const parseKnown = type.parseValue.bind(type);
  type.serialize = (value) => {
    const text = String(value);
    if (!type.getValue(text)) sent.add(text);
    return text;
  };
  type.parseValue = (value, ...rest) => (sent.has(value) ? value : parseKnown(value, ...rest));
}

/** Lays the switches over a field's answer, and a sample under it where nobody wrote one. */
function complete(typeName: string, field: GraphQLField<unknown, Context>) {
  const written = field.resolve ?? defaultFieldResolver;
  const coordinate = `${typeName}.${field.name}`;
  const enumeration = getNamedType(field.type);
  const isRoot = typeName === "Query" || typeName === "Mutation";

  field.resolve = (parent, args, context, info) => {
    const { fields, nullFields, unknownEnums } = context.switches;
    if (fields && Object.hasOwn(fields, coordinate)) return fields[coordinate];
    if (isEnumType(enumeration) && appliesTo(unknownEnums, enumeration.name)) {
      return isListType(getNullableType(field.type)) ? [NEWER] : NEWER;
    }
    if (!isRoot && !isNonNullType(field.type) && appliesTo(nullFields, typeName)) return null;
    const sampled = (value: unknown) =>
      value === undefined ? sampleAnswer(parent, args, info, context.user) : value;
    const answer = written(parent, args, context, info);
    return answer instanceof Promise ? answer.then(sampled) : sampled(answer);
  };
}
