import type { Answers } from '../answers.ts';
import { callerOf } from '../answers.ts';

/** The driver's profile. */
export const accounts = (): Answers => ({
  'GET /user': (call) => {
    const { id, email } = callerOf(call);
    return {
      id,
      email,
      name: 'Ana Souza',
      nickname: 'Ana',
      document: '52998224725',
      phoneNumber: '11987654321',
      accountVerified: true,
      heavyUser: [],
      maritalStatus: 'SINGLE',
      birthDate: '1990-05-20',
    };
  },
});
