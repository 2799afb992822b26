import type {Command} from '../command';

export const ACCOUNTING_COMMANDS: readonly Command[] = [];
