import { useState } from 'react';

export interface PickOption<Id = unknown> {
  id: Id;
  name: string;
}

/** A state that starts anew whenever `scope`, the choice that it depends on, changes. */
export function useScopedState<Value>(scope: string, initial?: Value) {
  const [state, setState] = useState({ scope, value: initial });
  const isCurrent = state.scope === scope;
  if (!isCurrent) setState({ scope, value: undefined });
  return [isCurrent ? state.value : undefined, (value?: Value) => setState({ scope, value })] as const;
}

export interface Choice<Option extends PickOption> {
  options: readonly Option[];
  /** Always one of the options, so that a form never sends what it does not show. */
  picked: Option | undefined;
  /** The user has taken the choice back. */
  isEmptied: boolean;
  pick: (id: Option['id'] | null) => void;
}

/** The choice of a drop-down. A sole option is picked by itself. */
export function usePick<Option extends PickOption>(
  options: readonly Option[],
  scope = '',
  initial?: Option['id'],
): Choice<Option> {
  const [id, pick] = useScopedState<Option['id'] | null>(scope, initial);
  const picked = options.length === 1 ? options[0] : options.find((option) => option.id === id);
  return { options, picked, isEmptied: id === null && !picked, pick };
}
