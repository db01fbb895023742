interface Props {
  /** The place that minis can fill. */
  extensionTarget: string;
}

// TODO(product): what minis show in the page.
export const ProductDetailsExtensionTargetBox = (_: Props) => null;
