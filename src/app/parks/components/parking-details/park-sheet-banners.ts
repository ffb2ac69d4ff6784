/*
 * Derives a park's notices from its flags.
 */
import type { IconName } from '../../../ui/icon/icon-name';
import { ColorTarget } from '../../../ui/icon/recolour';
import { Park } from '../../records/park';

/** A notice about a park; its sheet shows those whose condition holds. */
export interface ParkSheetBanner {
  /**
   * Settled when the list is built, so a changed park needs a new list.
   */
  readonly condition: boolean;
  readonly informative: {
    readonly iconName: IconName;
    readonly title: string;
    /** The part of the icon that takes the colour. */
    readonly iconColorTarget: ColorTarget;
  };
}

/**
 * The list has three entries for any park, whether their conditions hold or not. The sheet relies
 * on this: it takes an empty list to mean that it is still loading. A flag that is missing counts
 * as not accepted, so its notice shows.
 */
export const parkSheetBanners = ({ motorcycleEnabled, zibPassEnabled }: Park): readonly ParkSheetBanner[] => [
  {
    condition: !motorcycleEnabled,
    informative: {
      iconName: 'motocicleta',
      title: 'Esse estacionamento não aceita motos',
      iconColorTarget: 'stroke',
    },
  },
  {
    condition: !zibPassEnabled,
    informative: {
      iconName: 'zib_pass',
      title: 'Esse estacionamento não aceita zibPass',
      iconColorTarget: 'both',
    },
  },
  {
    condition: true,
    informative: {
      iconName: 'aviso_exclamacao',
      title: 'O horário de funcionamento e valores podem variar em sábados, domingos e feriados.',
      iconColorTarget: 'both',
    },
  },
];
