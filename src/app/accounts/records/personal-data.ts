/** What a user may change of their profile. */
export interface SavePersonalUserDto {
  readonly name: string;
  readonly nickname: string;
  readonly phone: string;
}
