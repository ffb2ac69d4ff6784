/*
 * Checks in the document itself that overlapping calls share one ion-loading element, and that a
 * removed overlay makes room for the next.
 */
import { TestBed } from '@angular/core/testing';
import { LoadingController } from './loading-controller';

function overlays(): HTMLIonLoadingElement[] {
  return [...document.querySelectorAll('ion-loading')];
}

describe('The loading overlay', () => {
  // The overlays stand in the document, outside any fixture, so one left over would be counted by
  // the next test.
  afterEach(() => overlays().forEach((overlay) => overlay.remove()));

  it('is one for everybody, also while it is being created', async () => {
    const loading = TestBed.inject(LoadingController);
    const first = loading.createLoading('Carregando...');
    await loading.createLoading('Salvando cartão');
    await first;

    // The first caller's message stays and the second one's is dropped; the service also takes out
    // the three dots.
    expect(overlays().map((overlay) => overlay.querySelector('p')?.textContent)).toEqual(['Carregando']);

    await loading.destroyLoading();
    await vi.waitFor(() => expect(overlays()).toEqual([]));
  });

  it('goes when it is no longer wanted before it has shown, and leaves room for the next', async () => {
    const loading = TestBed.inject(LoadingController);
    void loading.createLoading('Um');
    // Not awaited, so the removal is asked for while 'Um' is still on its way; 'Dois' is created
    // only after that removal.
    void loading.destroyLoading();
    await loading.createLoading('Dois');

    await vi.waitFor(() => expect(overlays()).toHaveLength(1));
    expect(overlays()[0]?.textContent).toContain('Dois');

    await loading.destroyLoading();
    // With no overlay left, a second call returns without doing anything.
    await loading.destroyLoading();
    await vi.waitFor(() => expect(overlays()).toEqual([]));
  });
});
