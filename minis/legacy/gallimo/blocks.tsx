// TODO(gallimo)
export const StoreBlock = () => null;
