import { isGrayApp } from "@/core/build";
import { getUserAgent } from "../../payload/userAgent";
import { Quillet } from "../client/Quillet";
import { RetryMiddleware } from "../client/RetryMiddleware";
import { BatchEventMiddleware } from "./BatchEventMiddleware";
import { DebugMiddleware } from "./DebugMiddleware";
import { bugsnagMiddleware, errorSuppressingMiddleware, userAgentMiddleware } from "./middlewares";
import { ProduceErrorHandlingMiddleware } from "./ProduceErrorHandlingMiddleware";

const inside = [errorSuppressingMiddleware, new DebugMiddleware(), bugsnagMiddleware];
const batch = new BatchEventMiddleware();

/** In development, events show in the developer event log and go nowhere. */
export const quilletProducer = isGrayApp()
  ? Quillet.createLogProducer({ middleware: inside })
  : Quillet.createHttpProducer({
      production: true,
      middleware: [
        ...inside,
        batch,
        userAgentMiddleware(getUserAgent()),
        // Only for a moment: what takes longer waits in the batch, which a flush stores.
        new RetryMiddleware(4, 200),
        new ProduceErrorHandlingMiddleware(),
      ],
    });

/** Sends at once what waits to be sent together, before the app may be stopped. */
export const quilletBatchFlush = () => batch.flush();
