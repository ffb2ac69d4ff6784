/** Stands between what the user wrote in a request for help and the device's data added below it. */
export const HELP_MESSAGE_SEPARATOR = '######$$$$######';
