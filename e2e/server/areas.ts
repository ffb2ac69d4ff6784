import type { Answers } from './answers.ts';
import { accounts } from './areas/accounts.ts';
import { entry } from './areas/entry.ts';
import { parks } from './areas/parks.ts';
import { promotions } from './areas/promotions.ts';
import { stays } from './areas/stays.ts';
import { subscription } from './areas/subscription.ts';
import { wallet } from './areas/wallet.ts';

/** What the backend answers, by area, in alphabetical order; each starts anew for every journey. */
export const areas: readonly (() => Answers)[] = [
  accounts,
  entry,
  parks,
  promotions,
  stays,
  subscription,
  wallet,
];
