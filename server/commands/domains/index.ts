import type {Command} from '../command';

export const DOMAINS_COMMANDS: readonly Command[] = [];
