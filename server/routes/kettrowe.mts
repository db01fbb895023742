// Kettrowe: the questions that stores and their products are often asked.
import { domainOf } from "../minis/collections.mts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { productById, stores } from "../samples/catalogue.mts";

const storeOf = ({ url }: Call) => stores.find((store) => domainOf(store) === url.searchParams.get("reze"));
const unknown = () => refuse(404, "We don’t know this store.");

const routes: Routes = {
  "GET /kettrowe/api/tovo-mini-store-faqs": (call) => {
    const store = storeOf(call);
    if (!store) return unknown();
    // One has never written any.
    if (store === stores.at(-1)) return Response.json([]);
    const categories = {
      Delivery: [
        ["How long does it take?", "<p>Three to five days. <strong>We pack in the morning.</strong></p>"],
        [
          "What does it cost?",
          "<p>That depends on where you live:</p><table><tr><th>To</th><th>Costs</th></tr><tr><td>Your own country</td><td>$5</td></tr><tr><td>All others</td><td>$12</td></tr></table>",
        ],
        ["Can I change my address?", "<p>Until we have packed it. Write to us.</p>"],
      ],
      [`About ${store.name}`]: [
        [
          "Who are you?",
          `<p>${store.description}</p><p><img src="${call.url.origin}${store.cover.url}" width="100%"></p>`,
        ],
        ["Do you have a shop to visit?", "<ul><li>Not yet</li><li>But we’d love one</li></ul>"],
      ],
    };
    return Response.json(
      Object.entries(categories).map(([category, faqs], index) => ({
        category,
        faqs: faqs.map(([question, answer], number) => ({ _id: `${index}-${number}`, question, answer })),
      })),
    );
  },

  "GET /kettrowe/api/tovo-mini-product-faqs": (call) => {
    const product = productById(call.url.searchParams.get("productId") ?? "");
    if (!product || product.store !== storeOf(call)) return unknown();
    const { title, variants } = product;
    return Response.json([
      {
        question: `What does the ${title} come in?`,
        answer: `<ul>${variants.map((variant) => `<li>${variant.title}</li>`).join("")}</ul>`,
      },
      { question: "Can I send it back?", answer: "<p>Within 30 days, if it is as it was.</p>" },
      { question: "Is it a good present?", answer: "<p>We think so. We can wrap it, too.</p>" },
    ]);
  },
};
export default routes;
