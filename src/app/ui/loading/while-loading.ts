import { LoadingController } from './loading-controller';

/** Does the work under the blocking overlay, which goes whatever comes of it. */
export async function whileLoading<Result>(
  loading: LoadingController,
  message: string,
  work: () => Promise<Result>,
): Promise<Result> {
  await loading.createLoading(message);
  try {
    return await work();
  } finally {
    await loading.destroyLoading();
  }
}
