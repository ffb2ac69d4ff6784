/** When the driver saw the offer to bring other drivers, and whether they took it up. */
export interface MgmProgramControl {
  readonly seenDate: string;
  readonly invited: boolean;
}
