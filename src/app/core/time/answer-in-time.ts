import { sleep } from './sleep';

const LONGEST_MS = 10_000;

/** The answer to a question that nobody is to be held up by: `otherwise` when it doesn't come in time. */
export function answerInTime<Answer>(question: Promise<Answer>, otherwise: Answer): Promise<Answer> {
  return Promise.race([question, sleep(LONGEST_MS).then(() => otherwise)]);
}
