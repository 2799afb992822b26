import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';

/** The texts of commands by their names in the table, for those that send the same. */
export type Read<Name extends keyof typeof READ_COMMANDS> = (typeof READ_COMMANDS)[Name];
export type SideEffect<Name extends keyof typeof SIDE_EFFECT_REQUEST_COMMANDS> = (typeof SIDE_EFFECT_REQUEST_COMMANDS)[Name];
export type Write<Name extends keyof typeof WRITE_COMMANDS> = (typeof WRITE_COMMANDS)[Name];

/** A command that says all by its name. */
export type NoParameters = Record<string, never>;

/** Lists and records travel as JSON, because requests are forms. The comment beside a parameter tells what is in it. */
export type JsonText = string & {json?: never};

/** IDs or addresses parted by commas. */
export type CommaList = string;
