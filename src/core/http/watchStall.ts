/** Calls `onStall` once a transfer has not moved for so many milliseconds. It tells of each movement by `move`. */
export function watchStall(limit: number, onStall: () => void) {
  let timer = setTimeout(onStall, limit);
  const end = () => clearTimeout(timer);
  const move = () => {
    end();
    timer = setTimeout(onStall, limit);
  };
  return { move, end };
}
