import { QuantityPicker } from "@app/minis-legacy-sdk";
import { useStore } from "../store/StoreProvider";

export function Quantity() {
  const { product, settings, setProduct } = useStore();
  if (settings.offer?.hide_quantity) return null;
  return (
    <QuantityPicker
      label={settings.translations?.quantity}
      quantity={product.quantity}
      onQuantityChange={(quantity) => setProduct({ quantity })}
    />
  );
}
