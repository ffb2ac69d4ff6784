/*
 * Checks ApiTermsRepository against a faked HTTP client that all tests share. Answers are
 * therefore queued for one call at a time, so none is left over for the next test.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { ApiTermsRepository } from './api-terms.repository';

describe('ApiTermsRepository', () => {
  const http = fakeHttp();
  let terms: ApiTermsRepository;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    terms = TestBed.inject(ApiTermsRepository);
  });

  // Only a clear false in the answer may ask the user. An empty body or a refusal must not, or a
  // backend failure would put terms before everybody.
  it.each([
    {
      when: 'the newest aren’t accepted',
      is: async () => answer({ isMostRecentTermAccepted: false }),
      asks: true,
    },
    { when: 'they are', is: async () => answer({ isMostRecentTermAccepted: true }), asks: false },
    { when: 'the answer is empty', is: async () => ({ status: 200, data: '' }), asks: false },
    { when: 'the backend refuses', is: () => Promise.reject(refusal(1)), asks: false },
  ])('terms are to be accepted when $when: $asks', async ({ is, asks }) => {
    http.get.mockImplementationOnce(is);
    expect(await terms.isThereTermsToAccept()).toBe(asks);
  });

  it('takes the first document of the answer, and no answer without one', async () => {
    const record = { _id: '7', active: true, privacyText: '<p>P</p>', termsText: '<p>T</p>' };
    // Record 7 is expected because it stands first, not because its id is higher.
    http.get.mockResolvedValueOnce(answer([record, { ...record, _id: '6' }]));
    expect((await terms.getTerms({ termsKey: 'mgm' })).extract()).toMatchObject({
      id: '7',
      termsHtml: '<p>T</p>',
    });
    expect(http.get.mock.lastCall?.[0].url).toMatch(/\/terms\?termsKey=mgm$/);

    // An empty list and an answer without data both have to end as a Left, not as a document with
    // empty fields.
    for (const data of [[], undefined]) {
      http.get.mockResolvedValueOnce(answer(data));
      expect((await terms.getTerms()).isLeft()).toBe(true);
    }
  });
});
