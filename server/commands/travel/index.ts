import type {Command} from '../command';

export const TRAVEL_COMMANDS: readonly Command[] = [];
