const visited = ['/'];

/** The portal's web paths that workers have gone to, in memory only. No screen follows it: `navigate` opens screens. */
export const pathHistory = {
  source: visited as readonly string[],
  get location() {
    return visited.at(-1);
  },
  push: (path: string) => void visited.push(path),
};
