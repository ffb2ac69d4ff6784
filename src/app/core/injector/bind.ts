import { ExistingProvider } from '@angular/core';

/**
 * One row of a provider table: the question on the left, who answers it on the right. The compiler holds both to
 * the same operations; asked for by its own name, the class gives the same instance.
 */
export function bind<Token>(
  token: abstract new () => Token,
  answeredBy: new () => NoInfer<Token>,
): ExistingProvider {
  return { provide: token, useExisting: answeredBy };
}
