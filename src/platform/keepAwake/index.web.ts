export const useKeepAwake = () => {};
