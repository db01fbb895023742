import { createRecordingFactories } from "../recording/factories";
import { sampleLoggerStartOptions, sampleLogHandlerEvent } from "../recording/samples";
import type { LoggerStartOptions, LogLevel } from "../types";
import { createLogMessageFromEvent, trimStacktrace } from "./consoleLine";
import { FLAG_LEVEL_ERROR, FLAG_LEVEL_INFO, FLAG_SOURCE_ALL } from "./footprint";
import { InternalLogger } from "./InternalLogger";
import { getObservabilityError, ObservabilityError, UserError } from "./text";

const make = createRecordingFactories({ record: () => jest.fn() });

describe("a log record reaches a handler", () => {
  const production = { environment: "production" } as const;
  const disabled = { devOptions: { handlersDisabled: true, tags: [] } };
  const onlyCart = { devOptions: { handlersDisabled: false, tags: ["Cart"] } };
  const noDebug = FLAG_SOURCE_ALL | FLAG_LEVEL_INFO | FLAG_LEVEL_ERROR;

  test.each<[string, LogLevel, string[], Partial<LoggerStartOptions>, number | undefined, boolean]>([
    ["in development", "DEBUG", ["Feed"], {}, undefined, true],
    ["not for debugging in production", "DEBUG", ["Feed"], production, undefined, false],
    ["in production", "INFO", ["Feed"], { ...production, ...disabled }, undefined, true],
    ["not with handlers disabled", "ERROR", ["Feed"], disabled, undefined, false],
    ["not without a wanted tag", "DEBUG", ["Feed"], onlyCart, undefined, false],
    ["with a wanted tag", "DEBUG", ["Feed", "Cart"], onlyCart, undefined, true],
    ["above debugging with any tag", "INFO", ["Feed"], onlyCart, undefined, true],
    ["not outside its footprint", "DEBUG", ["Feed"], {}, noDebug, false],
    ["inside its footprint", "ERROR", ["Feed"], {}, noDebug, true],
    ["not with a footprint of none", "ERROR", ["Feed"], {}, 0, false],
  ])("%s", (_case, level, tags, options, footprint, isHandled) => {
    const handler = make.logHandler(footprint === undefined ? {} : { footprint });
    const logger = new InternalLogger(sampleLoggerStartOptions({ ...options, handlers: [handler] }));
    logger[level.toLowerCase() as "debug"]({ tags, message: "Hello" });
    expect(handler.handleEvent).toHaveBeenCalledTimes(isHandled ? 1 : 0);
  });
});

test("handlers get errors in one form", () => {
  const network = new Error("offline");
  const client = Object.assign(new Error("Failed"), {
    networkError: network,
    graphQLErrors: [{ message: "No such cart", path: ["cart"] }],
  });
  const [first, second] = getObservabilityError(client)?.causes ?? [];
  expect(first).toBe(network);
  expect(second).toMatchObject({
    name: "GraphQLFormattedError",
    message: "No such cart",
    metadata: { index: 0, path: ["cart"] },
  });

  const empty = Object.assign(new Error("Failed"), { graphQLErrors: [] });
  expect(getObservabilityError(empty)?.causes).toEqual([empty]);

  const refused = new UserError("Too many", undefined, "LIMIT");
  expect(getObservabilityError(refused)).toMatchObject({ causes: [refused], metadata: { code: "LIMIT" } });
  class CartError extends UserError {}
  expect(getObservabilityError(new CartError("Too many", ["id"]))?.metadata).toBeUndefined();

  const known = new ObservabilityError({ message: "known" });
  expect(getObservabilityError(known)).toBe(known);
  expect(getObservabilityError("thrown text")?.message).toBe("thrown text");
  expect(getObservabilityError({ message: "a record" })).toBeUndefined();
  expect(getObservabilityError(network)?.stack).toBe(network.stack);
});

test.each([
  [{ tags: ["A", " ", "B"] }, "🐞 [1735689600000] RN > A::B > Hello"],
  [{ tags: [" "] }, "🐞 [1735689600000] RN >  > Hello"],
  [{ tags: [], metadata: { a: 1 }, handlerMetadata: {} }, '🐞 [1735689600000] RN > Hello {"a":1} {}'],
  [{ level: "TRACE" as LogLevel }, undefined],
])("the console line of %j", (fields, line) => {
  expect(createLogMessageFromEvent(sampleLogHandlerEvent({ message: "Hello", ...fields }))).toBe(line);
});

test.each([
  [1023, 1023],
  [1024, 1027],
  [5000, 1027],
])("a stack of %i characters is shown with %i", (given, shown) => {
  expect(trimStacktrace("x".repeat(given))).toHaveLength(shown);
});
