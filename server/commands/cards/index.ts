import type {Command} from '../command';

export const CARDS_COMMANDS: readonly Command[] = [];
