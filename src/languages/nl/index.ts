import type {TranslationTable} from '../types';
import * as account from './account';
import * as cards from './cards';
import * as chat from './chat';
import * as common from './common';
import * as debug from './debug';
import * as domains from './domains';
import * as expenses from './expenses';
import * as money from './money';
import * as onboarding from './onboarding';
import * as search from './search';
import * as shell from './shell';
import * as signIn from './signIn';
import * as travel from './travel';
import * as workflows from './workflows';
import {workspace} from './workspace';

/** The Dutch texts, on the shelves of the English ones. */
export const nl: TranslationTable = {
    ...account,
    ...cards,
    ...chat,
    ...common,
    ...debug,
    ...domains,
    ...expenses,
    ...money,
    ...onboarding,
    ...search,
    ...shell,
    ...signIn,
    ...travel,
    ...workflows,
    workspace,
};
