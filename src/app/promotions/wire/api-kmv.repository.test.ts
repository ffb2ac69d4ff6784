/*
 * Checks with a fake HTTP client how the repository reads the id of the first page and how it
 * words a registration that failed.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { ApiKmvRepository } from './api-kmv.repository';

describe('ApiKmvRepository', () => {
  let http: ReturnType<typeof fakeHttp>;
  let repository: ApiKmvRepository;

  beforeEach(() => {
    http = fakeHttp();
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    repository = TestBed.inject(ApiKmvRepository);
  });

  // An answer without data is no failure here: it gives a Right with null, while an empty id stays
  // an empty text, so the two can be told apart.
  it.each([
    ['a page', 'ZIBPASSKMV', 'ZIBPASSKMV'],
    ['no page', '', ''],
    ['nothing', undefined, null],
  ])('knows the first page when the backend names %s', async (_, data, page) => {
    http.get.mockResolvedValue(answer(data));
    const answered = await repository.getFirstPageId();
    expect(answered.isRight() && answered.extract()).toBe(page);
  });

  // The code in brackets is the backend's own when it refuses, as with 202. A network error and an
  // answer of null have none and share the general code.
  it.each([
    ['202', () => Promise.reject(refusal(202))],
    ['unmapped-server-error', () => Promise.reject(new Error('no network'))],
    ['unmapped-server-error', async () => answer(null)],
  ])('says that nobody was registered, with the code "%s"', async (code, reply) => {
    http.post.mockImplementation(reply);
    const registered = await repository.registerUserInformedPromotion();
    expect(registered.isLeft() && registered.extract().errorMessage).toBe(
      `Algo deu errado. Tente novamente mais tarde. [${code}]`,
    );
  });
});
