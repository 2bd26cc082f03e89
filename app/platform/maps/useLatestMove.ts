import { useState } from 'react';

/** Holds the last camera move back until there is a map to make it on. */
export function useLatestMove<Map>() {
  const [moves] = useState(() => {
    let readyMap: Map | undefined;
    let waiting: ((map: Map) => void) | undefined;
    return {
      getMap: () => readyMap,
      make(move: (map: Map) => void) {
        if (readyMap) move(readyMap);
        else waiting = move;
      },
      setMap(map: Map | undefined) {
        readyMap = map;
        if (!map) return;
        waiting?.(map);
        waiting = undefined;
      },
    };
  });
  return moves;
}
