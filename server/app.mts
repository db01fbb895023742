import { createServer, type IncomingMessage, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { useDeferStream } from "@graphql-yoga/plugin-defer-stream";
import { type GraphQLSchema, getOperationAST, Kind, type OperationDefinitionNode, parse } from "graphql";
import { createYoga, type GraphQLParams, type Plugin } from "graphql-yoga";
import { loadPlaces } from "./minis/places.mts";
import { remember } from "./received.mts";
import { findRoute, loadRoutes, type Routes } from "./routes.mts";
import { type Context, loadSchema } from "./schema.mts";
import { sessionOf } from "./sessions.mts";
import { answerInstead, refusal, sleep, switchesFor, takeFault } from "./switches.mts";

type App = {
  /** By the address that answers it. */
  schemas: Record<string, GraphQLSchema>;
  routes: Routes;
};

async function loadApp(): Promise<App> {
  await loadPlaces();
  return {
    schemas: { "/graphql": await loadSchema(), "/minis/graphql": await loadSchema("minis") },
    routes: await loadRoutes(),
  };
}

/** Port 0 takes a free one. */
export async function startServer(port: number) {
  const app = await loadApp();
  const yoga = createYoga<object, Context>({
    graphqlEndpoint: "{/minis}?/graphql",
    schema: ({ request }) => schemaFor(request, app),
    context: ({ request }) => {
      const session = sessionOf(request);
      return {
        // Only fields marked `@public` get this far without one.
        user: session?.user as Context["user"],
        session,
        origin: new URL(request.url).origin,
        appOrigin: request.headers.get("origin"),
        headers: request.headers,
        switches: switchesFor(request),
      };
    },
    cors: { exposedHeaders: ["x-request-id", "retry-after"], maxAge: 600 },
    maskedErrors: false,
    landingPage: false,
    logging: "warn",
    plugins: [useDeferStream(), answerRequests(app)],
  });

  const server = createServer(yoga);
  await new Promise<void>((done, fail) => server.once("error", fail).listen(port, done));
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    /** Takes in changed schema files, answers and routes. */
    reload: async () => {
      Object.assign(app, await loadApp());
    },
    close: () => close(server),
  };
}

/** Requests to other addresses don't get as far as this. */
const schemaFor = (request: Request, { schemas }: App) =>
  schemas[new URL(request.url).pathname] as GraphQLSchema;

/** All that is no GraphQL, and what is decided before a GraphQL operation runs. */
function answerRequests(app: App): Plugin {
  return {
    async onRequest({ request, url, endResponse, serverContext }) {
      if (request.method === "OPTIONS" || Object.hasOwn(app.schemas, url.pathname)) return;
      // An error thrown here would end the whole server.
      try {
        const switches = switchesFor(request);
        const instead = await answerInstead(url.pathname, switches);
        if (instead) return endResponse(instead);
        const found = findRoute(app.routes, request.method, url.pathname);
        if (!found) return endResponse(Response.json({ error: "Nothing here" }, { status: 404 }));
        const { req } = serverContext as { req?: IncomingMessage };
        const isFromThisMachine = isLoopback(req?.socket.remoteAddress) && isLocalOrigin(request);
        endResponse(await found.answer({ request, url, rest: found.rest, switches, isFromThisMachine }));
      } catch (error) {
        endResponse(Response.json({ error: String(error) }, { status: 400 }));
      }
    },

    onRequestParse({ requestParser, setRequestParser }) {
      if (!requestParser) return;
      setRequestParser(async (request) => {
        const operation = await requestParser(request);
        if (operation instanceof Response || Array.isArray(operation)) return operation;
        return (await answerBefore(request, operation, schemaFor(request, app))) ?? operation;
      });
    },
  };
}

const isLoopback = (address = "") => /^(::1|(::ffff:)?127\.[\d.]+)$/.test(address);
const isLocalOrigin = ({ headers }: Request) =>
  /^http:\/\/localhost(:\d+)?$/.test(headers.get("origin") ?? "");

/** The answer of a request that goes no further: a fault that a test asked for, or a missing access token. */
async function answerBefore(
  request: Request,
  { query = "", operationName, variables }: GraphQLParams,
  schema: GraphQLSchema,
): Promise<Response | undefined> {
  const switches = switchesFor(request);
  const operation = getOperationAST(parse(query), operationName);
  const name = operation?.name?.value ?? "";
  remember(request, { operation: name, variables });

  const fault = takeFault(switches.operations?.[name] ?? switches.operations?.["*"]);
  await sleep(fault?.delay ?? switches.delay);
  if (fault?.status) return refusal(fault);
  if (fault?.error) {
    const extensions = fault.code ? { code: fault.code } : undefined;
    return Response.json({ data: null, errors: [{ message: fault.error, extensions }] });
  }
  const isSignedIn = sessionOf(request) && !switches.expireAccessTokens;
  if (operation && !isSignedIn && !isPublic(operation, schema)) {
    const extensions = { code: "UNAUTHENTICATED" };
    const errors = [{ message: "The access token is missing or expired.", extensions }];
    return Response.json({ errors }, { status: 401 });
  }
}

function isPublic(operation: OperationDefinitionNode, schema: GraphQLSchema) {
  const fields = schema.getRootType(operation.operation)?.getFields() ?? {};
  return operation.selectionSet.selections.every(
    (selection) =>
      selection.kind === Kind.FIELD &&
      (selection.name.value.startsWith("__") ||
        fields[selection.name.value]?.astNode?.directives?.some(({ name }) => name.value === "public")),
  );
}

function close(server: Server) {
  server.closeAllConnections();
  return new Promise<void>((done) => server.close(() => done()));
}
