/*
 * Checks that testing the side lets the compiler type what is extracted: 4 gives Right(2), and 2 +
 * 1 is 3; 3 is odd and gives Left.
 */
import { Either, Left, Right } from './either';

describe('Either', () => {
  it('narrows to the side that is there', () => {
    const half = (value: number): Either<string, number> => (value % 2 ? Left('odd') : Right(value / 2));
    const right = half(4);
    const left = half(3);

    expect(right.isRight() && right.extract() + 1).toBe(3);
    expect(left.isLeft() && left.extract().toUpperCase()).toBe('ODD');
    expect([left, right].map((side) => side.caseOf({ Left: (text) => text, Right: String }))).toEqual([
      'odd',
      '2',
    ]);
  });
});
