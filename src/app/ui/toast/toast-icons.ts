// In the code itself: many toasts tell of a lost network, when a browser can't fetch their icons any more.
import arrowLeft from '../../../assets/icons/vantro/arrow-left.svg' with { loader: 'dataurl' };
import close from '../../../assets/icons/vantro/close.svg' with { loader: 'dataurl' };
import error from '../../../assets/icons/vantro/error.svg' with { loader: 'dataurl' };
import exclamation from '../../../assets/icons/vantro/exclamation.svg' with { loader: 'dataurl' };
import success from '../../../assets/icons/vantro/success.svg' with { loader: 'dataurl' };

const AT_HAND: Readonly<Record<string, string>> = {
  'vantro/arrow-left.svg': arrowLeft,
  'vantro/close.svg': close,
  'vantro/error.svg': error,
  'vantro/exclamation.svg': exclamation,
  'vantro/success.svg': success,
};

/** Where the drawing of an icon path such as "vantro/success.svg" lies. */
export function iconFile(iconPath: string): string {
  return AT_HAND[iconPath] ?? `assets/icons/${iconPath}`;
}
