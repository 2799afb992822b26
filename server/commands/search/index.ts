/*
 * Joins the commands for searches and saved searches into one list.
 */
import {savedSearchCommands} from './savedSearches';
import {searchCommands} from './search';

export const SEARCH_COMMANDS = [...searchCommands, ...savedSearchCommands];
