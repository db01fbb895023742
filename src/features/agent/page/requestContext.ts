import { createGIDString } from "@/features/feed/ids";
import type { MessageContextItem } from "@/shop/agent/agentContext";

/** What a question is about, as the agent is told. */
export interface AgentRequestContext {
  images: string[];
  resources: {
    shops?: { reze_id: string; name?: string; logo_image_url?: string }[];
    products?: { product_id: string; title?: string; image_url?: string }[];
    orders?: { order_id: string }[];
  };
  page?: { screen: string };
}

export function getAgentRequestContextFromMessageContextItems(
  items: readonly MessageContextItem[],
): AgentRequestContext {
  const context: AgentRequestContext = { images: [], resources: {} };
  const { images, resources } = context;
  for (const item of items) {
    switch (item.type) {
      case "reze": {
        const reze_id = createGIDString({ domain: "tovoapp", model: "Reze", modelId: item.rezeId });
        resources.shops ??= [];
        resources.shops.push({ reze_id, name: item.name, logo_image_url: item.logoImageUrl });
        break;
      }
      case "product": {
        const product_id = createGIDString({ domain: "corvane", model: "Product", modelId: item.productId });
        resources.products ??= [];
        resources.products.push({ product_id, title: item.title, image_url: item.imageUrl });
        break;
      }
      case "image":
        images.push(item.imageId);
        break;
      case "order":
        resources.orders ??= [];
        resources.orders.push({
          order_id: createGIDString({ domain: "tovoapp", model: "Order", modelId: item.orderId }),
        });
        break;
      case "page":
        context.page = { screen: item.screen };
        break;
    }
  }
  return context;
}
