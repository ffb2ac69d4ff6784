/*
 * Names the ways a review can fail, each with a numeric type and a Portuguese message.
 */
import { Failure } from '../../core/errors/failure';

export enum ReviewFailureType {
  failToGetReviewCategories = 0,
  failToCreateReview = 1,
  cancelledByUser = 2,
}

export class ReviewFailure extends Failure<ReviewFailureType, undefined> {
  /**
   * Private, so code outside must go through the static methods, which keep each type together
   * with its own message. The undefined is the failure's extra data: a review has none.
   */
  private constructor(type: ReviewFailureType, message: string) {
    super(message, type, undefined, 'ReviewFailure');
  }

  static failToGetReviewCategories(): ReviewFailure {
    return new ReviewFailure(ReviewFailureType.failToGetReviewCategories, 'Falha ao obter categorias');
  }

  static failToCreateReview(): ReviewFailure {
    return new ReviewFailure(ReviewFailureType.failToCreateReview, 'Falha ao fazer o review');
  }

  static cancelledByUser(): ReviewFailure {
    return new ReviewFailure(ReviewFailureType.cancelledByUser, 'Operação cancelada pelo usuário');
  }
}
