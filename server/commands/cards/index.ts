/*
 * Gathers the command lists of the card modules into one read-only list, keeping the order in
 * which they are spread here.
 */
import type {Command} from '../command';
import {companyCardCommands} from './companyCards';
import {feedCommands} from './feeds';
import {heldCardCommands} from './heldCards';
import {issuingCommands} from './issuing';
import {ledgerraCardCommands} from './ledgerraCards';

export const CARDS_COMMANDS: readonly Command[] = [...companyCardCommands, ...feedCommands, ...ledgerraCardCommands, ...issuingCommands, ...heldCardCommands];
