/**
 * Wraps a present or an absent value in two classes with the same methods, so that extract gives
 * undefined for Nothing, a single shared instance, instead of throwing.
 */
class JustValue<T> {
  constructor(private readonly value: T) {}

  isJust(): this is JustValue<T> {
    return true;
  }

  isNothing(): this is NoValue {
    return false;
  }

  extract(): T {
    return this.value;
  }
}

class NoValue {
  isJust(): false {
    return false;
  }

  isNothing(): this is NoValue {
    return true;
  }

  extract(): undefined {
    return undefined;
  }
}

/** A value that may be absent. */
export type Maybe<T> = JustValue<T> | NoValue;

export function Just<T>(value: T): Maybe<T> {
  return new JustValue(value);
}

export const Nothing: Maybe<never> = new NoValue();
