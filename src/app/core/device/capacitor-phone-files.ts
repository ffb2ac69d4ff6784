/*
 * Checks access to the phone's files, lets the user pick media and turns a pick into a Blob. Each
 * method imports its plugin when called, so the plugins load only on use.
 */
import { Injectable } from '@angular/core';
import { PhoneFiles, PickedMedia } from './phone-files';

/** In a browser the permission counts as granted. */
@Injectable({ providedIn: 'root' })
export class CapacitorPhoneFiles extends PhoneFiles {
  override async canRead(): Promise<boolean> {
    const { Filesystem } = await import('@capacitor/filesystem');
    return (await Filesystem.checkPermissions()).publicStorage === 'granted';
  }

  override async askToRead(): Promise<void> {
    const { Filesystem } = await import('@capacitor/filesystem');
    await Filesystem.requestPermissions();
  }

  override async pickMedia(): Promise<PickedMedia[]> {
    const { FilePicker } = await import('@capawesome/capacitor-file-picker');
    const { files } = await FilePicker.pickMedia();
    return files.map(({ name, size, mimeType: type, path, blob }) => ({ name, size, type, path, blob }));
  }

  override async read({ path = '', blob, type }: PickedMedia): Promise<Blob> {
    // A pick that already carries its content needs no file access, and keeps the blob's own type.
    if (blob) return blob;
    const { Filesystem } = await import('@capacitor/filesystem');
    const { data } = await Filesystem.readFile({ path });
    // The phone answers in base64.
    const bytes = Uint8Array.from(atob(data as string), (letter) => letter.charCodeAt(0));
    // After atob each character stands for one byte, so its code fits the array: 'AQI=' gives the
    // bytes 1 and 2.
    return new Blob([bytes], { type });
  }
}
