interface EitherOperations<L, R> {
  isLeft(): this is LeftSide<L, R>;
  isRight(): this is RightSide<L, R>;
  /** Runs the function of the side that is there and gives its result. */
  caseOf<A, B>(cases: { Left: (left: L) => A; Right: (right: R) => B }): A | B;
  ifLeft(run: (left: L) => void): void;
  ifRight(run: (right: R) => void): void;
}

class LeftSide<L, R> implements EitherOperations<L, R> {
  constructor(private readonly value: L) {}

  extract(): L {
    return this.value;
  }

  isLeft(): this is LeftSide<L, R> {
    return true;
  }

  isRight(): this is RightSide<L, R> {
    return false;
  }

  caseOf<A, B>(cases: { Left: (left: L) => A; Right: (right: R) => B }): A | B {
    return cases.Left(this.value);
  }

  ifLeft(run: (left: L) => void): void {
    run(this.value);
  }

  ifRight(_run: (right: R) => void): void {
    // A Left has nothing to run it on.
  }
}

class RightSide<L, R> implements EitherOperations<L, R> {
  constructor(private readonly value: R) {}

  extract(): R {
    return this.value;
  }

  isLeft(): this is LeftSide<L, R> {
    return false;
  }

  isRight(): this is RightSide<L, R> {
    return true;
  }

  caseOf<A, B>(cases: { Left: (left: L) => A; Right: (right: R) => B }): A | B {
    return cases.Right(this.value);
  }

  ifLeft(_run: (left: L) => void): void {
    // A Right has nothing to run it on.
  }

  ifRight(run: (right: R) => void): void {
    run(this.value);
  }
}

/** The result of whatever can fail: `Right` with the value, or `Left` with what went wrong. */
export type Either<L, R> = LeftSide<L, R> | RightSide<L, R>;

export function Left<L>(value: L): Either<L, never> {
  return new LeftSide<L, never>(value);
}

export function Right(): Either<never, void>;
export function Right<R>(value: R): Either<never, R>;
export function Right<R>(value?: R): Either<never, R | undefined> {
  return new RightSide<never, R | undefined>(value);
}
