/** A browser has no such menu. */
export const addDeveloperMenuItem = (_title: string, _action: () => void) => undefined;

export const reloadApp = () => window.location.reload();
