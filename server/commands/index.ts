import {ACCOUNT_COMMANDS} from './account';
import {ACCOUNTING_COMMANDS} from './accounting';
import {CARDS_COMMANDS} from './cards';
import {CHAT_COMMANDS} from './chat';
import type {Command} from './command';
import {DOMAINS_COMMANDS} from './domains';
import {EXPENSES_COMMANDS} from './expenses';
import {MONEY_COMMANDS} from './money';
import {SEARCH_COMMANDS} from './search';
import {TRAVEL_COMMANDS} from './travel';
import {WORKSPACE_COMMANDS} from './workspace';

/** Every command that the server knows, from a shelf for each area. To add one, write it into the file of its subject; a new file is listed on its shelf. */
const ALL_COMMANDS = [
    ...ACCOUNT_COMMANDS,
    ...ACCOUNTING_COMMANDS,
    ...CARDS_COMMANDS,
    ...CHAT_COMMANDS,
    ...DOMAINS_COMMANDS,
    ...EXPENSES_COMMANDS,
    ...MONEY_COMMANDS,
    ...SEARCH_COMMANDS,
    ...TRAVEL_COMMANDS,
    ...WORKSPACE_COMMANDS,
];

export const COMMANDS: ReadonlyMap<string, Command> = new Map(ALL_COMMANDS.map((command) => [command.name, command]));
