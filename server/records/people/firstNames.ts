/*
 * Finds the words for a new workspace by looking up the account's preferred locale in a table
 * filled from the app's own language files.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {firstNames as de} from '@/languages/de/workspace/overview/firstNames';
import {firstNames as en} from '@/languages/en/workspace/overview/firstNames';
import {firstNames as es} from '@/languages/es/workspace/overview/firstNames';
import {firstNames as fr} from '@/languages/fr/workspace/overview/firstNames';
import {firstNames as it} from '@/languages/it/workspace/overview/firstNames';
import {firstNames as ja} from '@/languages/ja/workspace/overview/firstNames';
import {firstNames as nl} from '@/languages/nl/workspace/overview/firstNames';
import {firstNames as pl} from '@/languages/pl/workspace/overview/firstNames';
import {firstNames as ptBR} from '@/languages/pt-BR/workspace/overview/firstNames';
import {firstNames as zhHans} from '@/languages/zh-hans/workspace/overview/firstNames';
import type {FirstNames} from '@/libs/model/PolicyUtils/facts/newWorkspace';
import type {Locale} from '@/types';
import type {RecordStore} from '../RecordStore';

/**
 * Typed by the whole of Locale, so a locale added there does not compile until its words are here
 * too. The lookup below takes English only when no preference is stored, and has no fallback for a
 * locale that is not in the table.
 */
const FIRST_NAMES: Readonly<Record<Locale, FirstNames>> = {de, en, es, fr, it, ja, nl, pl, 'pt-BR': ptBR, 'zh-hans': zhHans};

/** What somebody's new workspace calls its things, as the app has shown it to them already. */
export const getFirstNames = (store: RecordStore, accountID: number): FirstNames =>
    FIRST_NAMES[store.getOwn(accountID, KORUNDKEYS.NVP_PREFERRED_LOCALE) ?? 'en'];
