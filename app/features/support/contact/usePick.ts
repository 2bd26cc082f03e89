import { useState } from 'react';

export interface PickOption<Id = unknown> {
  id: Id;
  name: string;
}

/** Like `useState`, but resets when `scope` changes. Use it for a choice that depends on another one. */
export function useScopedState<Value>(scope: string, initial?: Value) {
  const [state, setState] = useState({ scope, value: initial });
  const isCurrent = state.scope === scope;
  if (!isCurrent) setState({ scope, value: undefined });
  return [isCurrent ? state.value : undefined, (value?: Value) => setState({ scope, value })] as const;
}

export interface Choice<Option extends PickOption> {
  options: readonly Option[];
  /** Always one of the current `options`, so that a form never sends a hidden choice. */
  picked: Option | undefined;
  isCleared: boolean;
  pick: (id: Option['id'] | null) => void;
}

/** State of a drop-down. A single option is picked automatically. */
export function usePick<Option extends PickOption>(
  options: readonly Option[],
  scope = '',
  initial?: Option['id'],
): Choice<Option> {
  const [id, pick] = useScopedState<Option['id'] | null>(scope, initial);
  const picked = options.length === 1 ? options[0] : options.find((option) => option.id === id);
  return { options, picked, isCleared: id === null && !picked, pick };
}
