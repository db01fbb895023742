// Where analytics events, metrics and logs go; `GET /control/received` shows what came.
import { remember } from "../received.mts";
import type { Call, Routes } from "../routes.mts";
import { refusal, sleep, takeFault } from "../switches.mts";

const accepted = { status: 200, message: "ok" };

const routes: Routes = {
  "POST /produce": collector(() => ({})),
  "POST /v1/produce": collector(() => accepted),
  "POST /unstable/produce_batch": collector(({ events = [] }) => ({ result: events.map(() => accepted) })),
  "POST /v1/metrics": collector(() => ({})),
  "POST /v1/logs": collector(() => ({})),
};
export default routes;

function collector(answer: (body: { events?: unknown[] }) => object) {
  return async ({ request, switches }: Call) => {
    const body = await request.json();
    const fault = takeFault(switches.collectors);
    remember(request, { body, refused: fault?.status });
    await sleep(fault?.delay);
    return fault?.status ? refusal(fault) : Response.json(answer(body));
  };
}
