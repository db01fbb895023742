// Ilvern: the size charts that merchants have made for their products.
import { domainOf } from "../minis/collections.mts";
import { type Routes, refuse } from "../routes.mts";
import { productById } from "../samples/catalogue.mts";

const row = (tag: string, cells: (string | number)[]) =>
  `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join("")}</tr>`;

const routes: Routes = {
  /** By the store's domain and the product's number. */
  "GET /ilvern/api/size-charts/*": ({ rest }) => {
    const [domain, id = ""] = rest.split("/");
    const product = productById(id);
    if (!product || domainOf(product.store) !== domain) {
      return refuse(404, "We don’t know this product.");
    }
    const named = product.variants.flatMap(({ selectedOptions }) =>
      selectedOptions.filter(({ name }) => name === "Size").map(({ value }) => value),
    );
    const sizes = [...new Set(named)];
    if (!sizes.length) return Response.json({ html: null });
    const rows = sizes.map((size, index) =>
      row("td", [size, 84 + 8 * index, 68 + 8 * index, 64 + 2 * index]),
    );
    return Response.json({
      html: `<p>All in centimeters, measured on the body.</p>
<table>${row("th", ["Size", "Chest", "Waist", "Length"])}${rows.join("")}</table>
<p><strong>Between two sizes?</strong> Take the larger one.</p>`,
    });
  },
};
export default routes;
