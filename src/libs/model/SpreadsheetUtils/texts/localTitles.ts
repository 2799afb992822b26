import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import {type ColumnRole, findColumnName, normalizeTitle} from '../facts/columns';

const ROLES = CONST.CSV_IMPORT_COLUMNS;

/** What the app itself calls the things in a column. */
const TITLES: ReadonlyArray<readonly [role: ColumnRole, ...titles: PlainTranslationKey[]]> = [
    [ROLES.EMAIL, 'common.email'],
    [ROLES.NAME, 'common.name', 'common.category', 'workspace.common.categories', 'common.tag', 'workspace.common.tags'],
    [ROLES.GL_CODE, 'workspace.categories.glCode'],
    [ROLES.SUBMIT_TO, 'spreadsheet.columns.submitsTo'],
    [ROLES.APPROVE_TO, 'spreadsheet.columns.approvesTo'],
    [ROLES.ROLE, 'common.role'],
    [ROLES.DESTINATION, 'spreadsheet.columns.destination'],
    [ROLES.SUBRATE, 'common.subrate'],
    [ROLES.AMOUNT, 'spreadsheet.columns.amount'],
    [ROLES.CURRENCY, 'common.currency'],
    [ROLES.ENABLED, 'spreadsheet.columns.enabled'],
];

/** What the title of a column says about it, in English or in the user's language. Empty when that is nothing known. */
export function findLocalColumnName(header: string | undefined): ColumnRole | '' {
    const title = normalizeTitle(header);
    const isTitle = (key: PlainTranslationKey) => normalizeTitle(translateLocal(key)) === title;
    return findColumnName(header) || (TITLES.find(([, ...titles]) => titles.some(isTitle))?.[0] ?? '');
}
