// TODO(aurenze-velvique-quiz-mini)
export const StoreBlock = () => null;
