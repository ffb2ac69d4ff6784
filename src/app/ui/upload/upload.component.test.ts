import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import { PhoneFiles, PickedMedia } from '../../core/device/phone-files';
import { UploadComponent } from './upload.component';
import { UploadedFile } from './uploaded-file';

describe('UploadComponent', () => {
  // Size and path both come from the name, which makes results predictable: "first" has size 5,
  // "second" has 6, and the default blob's text tells which file was read.
  const media = (name: string): PickedMedia => ({ name, size: name.length, type: 'image/png', path: name });
  // The defaults describe the smooth course, with permission given and two readable files. A test
  // overrides single answers with the `Once` variants.
  const files = {
    canRead: vi.fn(async () => true),
    askToRead: vi.fn(async () => {}),
    pickMedia: vi.fn(async () => [media('first'), media('second')]),
    read: vi.fn(async ({ path }: PickedMedia) => new Blob([`bytes of ${path}`])),
  };
  let alerts: { buttons: { text: string; handler?: () => void }[] }[];
  let picks: UploadedFile[][];
  let tap: () => void;

  beforeEach(() => {
    // Forgets the recorded calls but keeps the default answers, as `files` is shared by all the
    // tests.
    vi.clearAllMocks();
    alerts = [];
    picks = [];
    const create = async (alert: (typeof alerts)[number]): Promise<object> => {
      alerts.push(alert);
      return { present: async () => {} };
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: PhoneFiles, useValue: files },
        { provide: AlertController, useValue: { create } },
      ],
    });
    const fixture = TestBed.createComponent(UploadComponent);
    fixture.componentInstance.onFileInput.subscribe((picked) => picks.push(picked));
    tap = () => fixture.nativeElement.querySelector('button').click();
  });

  it("hands on all files at once, whole and in the picker's order, however long each takes to read", async () => {
    // Holds back the first file for 20 ms while the second is ready at once. Emitting files as
    // they arrive would swap them or split the pick in two.
    files.read.mockImplementationOnce(async () => {
      await new Promise((done) => setTimeout(done, 20));
      return new Blob(['slow bytes']);
    });
    tap();
    await vi.waitFor(() => expect(picks).toHaveLength(1));
    expect(picks[0]!.map(({ name, size, type }) => [name, size, type])).toEqual([
      ['first', 5, 'image/png'],
      ['second', 6, 'image/png'],
    ]);
    expect(await Promise.all(picks[0]!.map(({ blob }) => blob.text()))).toEqual([
      'slow bytes',
      'bytes of second',
    ]);
  });

  // In the last case just one of the two reads fails, yet the readable file isn't handed on
  // either.
  it.each([
    ['the user leaves the gallery', () => files.pickMedia.mockRejectedValueOnce(new Error('canceled'))],
    ['the user chooses nothing', () => files.pickMedia.mockResolvedValueOnce([])],
    ["a file can't be read", () => files.read.mockRejectedValueOnce(new Error('no such file'))],
  ])('hands on nothing when %s', async (_, happens) => {
    happens();
    tap();
    await vi.waitFor(() => expect(files.pickMedia).toHaveBeenCalled());
    // The call to `pickMedia` proves only that the pick has begun. One turn of the timer lets the
    // pending promises run on, so a wrong emit would be recorded before the check.
    await new Promise((done) => setTimeout(done));
    expect(picks).toEqual([]);
  });

  it('explains the permission until it is given, then opens the gallery', async () => {
    // Two refusals, then the default `true`: the first tap and the first "Permitir" each end in an
    // alert, and the second "Permitir" leads to the gallery.
    files.canRead.mockResolvedValueOnce(false).mockResolvedValueOnce(false);
    tap();
    for (const count of [1, 2]) {
      await vi.waitFor(() => expect(alerts).toHaveLength(count));
      expect(files.pickMedia).not.toHaveBeenCalled();
      // Stands for a tap on the button; its handler asks for the permission and then starts the
      // pick again.
      alerts.at(-1)!.buttons.find(({ text }) => text === 'Permitir')!.handler!();
    }
    await vi.waitFor(() => expect(picks).toHaveLength(1));
    expect(files.askToRead).toHaveBeenCalledTimes(2);
  });
});
