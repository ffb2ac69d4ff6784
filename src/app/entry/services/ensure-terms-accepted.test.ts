/*
 * Tests ensureTermsAccepted with a faked repository and a faked modal that stays open until the
 * test calls close, so that several callers can overlap while it shows.
 */
import { TestBed } from '@angular/core/testing';
import { ModalController } from '../../ui/modal/modal-controller';
import { TermsRepository } from '../repositories/terms.repository';
import { ensureTermsAccepted } from './ensure-terms-accepted';

describe('ensureTermsAccepted', () => {
  const isThereTermsToAccept = vi.fn(async () => true);
  const create = vi.fn();
  let close: (data?: { accepted: boolean }) => void;

  beforeEach(() => {
    // The promise runs its function at once, so close is set before a test begins, and each test
    // has a modal of its own to close.
    const closed = new Promise((resolve) => (close = (data) => resolve({ data })));
    create.mockReset().mockResolvedValue({ present: async () => undefined, onDidDismiss: () => closed });
    TestBed.overrideProvider(TermsRepository, { useValue: { isThereTermsToAccept } });
    TestBed.overrideProvider(ModalController, { useValue: { create } });
  });

  it.each([
    { data: { accepted: true }, answer: true },
    { data: undefined, answer: false },
  ])('shows one page to all who ask at once: $answer', async ({ data, answer }) => {
    const answers = Promise.all([ensureTermsAccepted(), ensureTermsAccepted()]);
    // The page comes through a dynamic import, so create is called some turns later. The third
    // caller must ask before close, or it would open a second modal.
    await vi.waitFor(() => expect(create).toHaveBeenCalled());
    const third = ensureTermsAccepted();
    close(data);

    expect([...(await answers), await third]).toEqual([answer, answer, answer]);
    expect(create).toHaveBeenCalledOnce();
  });

  it('asks anew the next time, and shows nothing when there is nothing new', async () => {
    isThereTermsToAccept.mockResolvedValueOnce(false);
    expect(await ensureTermsAccepted()).toBe(true);
    expect(create).not.toHaveBeenCalled();

    // Closed ahead of time: onDidDismiss then gives a promise that is already settled. Without
    // data the answer is false.
    close();
    expect(await ensureTermsAccepted()).toBe(false);
  });

  it('lets the user on when the page can’t be shown', async () => {
    create.mockRejectedValue(new Error('no network'));
    expect(await ensureTermsAccepted()).toBe(true);
  });
});
