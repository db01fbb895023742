export const RemoteMini = () => null;
