interface Props {
  /** The place that minis can fill. */
  extensionTarget: string;
}

// TODO(minis): what they show in the page.
export const ProductDetailsExtensionTargetBox = (_: Props) => null;
