import { useState } from 'react';

/** If the map is not ready yet, keeps only the last camera movement and makes it later. */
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
