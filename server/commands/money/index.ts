import type {Command} from '../command';

export const MONEY_COMMANDS: readonly Command[] = [];
