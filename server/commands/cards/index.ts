import type {Command} from '../command';
import {ledgerraCardCommands} from './ledgerraCards';

export const CARDS_COMMANDS: readonly Command[] = [...ledgerraCardCommands];
