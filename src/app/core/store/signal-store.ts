import { Signal, WritableSignal, computed, signal } from '@angular/core';

/** The base of every store: one signal holds the whole state record. */
export abstract class SignalStore<State extends object> {
  private _state?: WritableSignal<State>;

  protected abstract getInitialState(): State;

  /** Made on first use: the derived class is not complete while this one is being built. */
  get state(): WritableSignal<State> {
    return (this._state ??= signal(this.getInitialState()));
  }

  select<Field extends keyof State>(field: Field): Signal<State[Field]> {
    return computed(() => this.state()[field]);
  }

  set<Field extends keyof State>(field: Field, value: State[Field]): void {
    this.state.update((state) => ({ ...state, [field]: value }));
  }

  setState(changes: Partial<State>): void {
    this.state.update((state) => ({ ...state, ...changes }));
  }

  clear(): void {
    this.state.set(this.getInitialState());
  }
}
