/*
 * Runs ApiAppVersionRepository against a faked HTTP client and a faked installed app. The phone
 * reports 17.0.8 by default, while each test sets what the backend answers or makes one side fail.
 * Results are read through extract and isLeft, so a failure has to come back as a value and not as
 * a rejection.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { InstalledApp } from '../../core/device/installed-app';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { ApiAppVersionRepository } from './api-app-version.repository';

describe('ApiAppVersionRepository', () => {
  const http = fakeHttp();
  const info = vi.fn(async () => ({ build: '170', version: '17.0.8' }));
  let repository: ApiAppVersionRepository;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: InstalledApp, useValue: { info } },
      ],
    });
    repository = TestBed.inject(ApiAppVersionRepository);
  });

  it('compares the published version with the store’s number of the installed app', async () => {
    // This answer stays in place for both reads below. Going from 17.0.8 to 17.1.0 counts as an
    // update, but not as a breaking one.
    http.get.mockResolvedValue(answer({ version: '17.1.0' }));
    expect((await repository.getVersionControl()).extract()).toEqual({
      isBreakingVersion: false,
      hasUpdateDisponibility: true,
    });
    expect((await repository.getAppVersionInfo()).extract()).toEqual({
      breakingChangesAppVersion: '17.1.0',
      lastAppVersion: 1,
      userAppVersion: '17.0.8',
      userAppBuild: '170',
    });
  });

  // The second case carries the number 17, which fails the check for text.
  it.each([
    ['the answer is empty', async () => ({ status: 200, data: '' })],
    ['it names no version', async () => answer({ version: 17 })],
    ['the backend refuses', () => Promise.reject(refusal(1))],
  ])('knows nothing when %s', async (_, get) => {
    http.get.mockImplementation(get);
    expect((await repository.getVersionControl()).isLeft()).toBe(true);
  });

  it('knows nothing in a browser, which tells no version', async () => {
    // Rejects a single call; later calls get the default answer again.
    info.mockRejectedValueOnce(new Error('Not implemented on web.'));
    expect((await repository.getVersionControl()).isLeft()).toBe(true);
  });
});
