/*
 * Tells the import pages how categories and tags are checked, sent and reached. Both kinds share
 * their columns, the check of the enabled cells and the conversion of rows; they differ in where
 * known entries are looked up, which action gets the rows and which routes apply. The check has to
 * come before sending, because the conversion would quietly turn an unreadable truth into false.
 */
import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import {importPolicyCategories, importPolicyTags} from '@/libs/actions/Policy/coding';
import {escapeTagName, getTagList} from '@/libs/model/PolicyUtils';
import {readTruth, type Sheet} from '@/libs/model/SpreadsheetUtils';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {getCategoryRoad} from '@/pages/workspace/categories/categoryRoad';
import {ROUTES} from '@/ROUTES';
import type {ColumnOption, ImportKind} from './types';

const {ENABLED, GL_CODE, NAME} = CONST.CSV_IMPORT_COLUMNS;
const {CATEGORIES_ARTICLE_LINK, TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

const OPTIONS: readonly ColumnOption[] = [
    {role: NAME, text: 'common.name', isRequired: true, mustBeFilled: true},
    {role: GL_CODE, text: 'workspace.categories.glCode', isOfUpperPlan: true},
    {role: ENABLED, text: 'spreadsheet.columns.enabled'},
];

/** @param getKnownCode of the entry that is there already: it keeps its code when the sheet has none */
function readEntries(sheet: Sheet, getKnownCode: (name: string) => string | number | undefined) {
    // The lists of cells run in parallel: the same index means the same row in each of them.
    const [enabled, codes] = [sheet.getCells(ENABLED), sheet.getCells(GL_CODE)];
    // Without an enabled column all entries are enabled. A known code is used only when the sheet
    // has no code column at all; a blank cell in such a column gives an empty code. For "'-5%" the
    // lookup uses '-5%', while the name is sent with its mark.
    return sheet.getCells(NAME).map((name, row) => ({
        name,
        enabled: !sheet.has(ENABLED) || !!readTruth(enabled[row] ?? ''),
        // The server takes the mark of a downloaded name away.
        'GL Code': (sheet.has(GL_CODE) ? codes[row] : getKnownCode(removeTextMark(name))) ?? '',
    }));
}

/**
 * Compares with undefined because false is a proper answer. With the cells 'Ja' and 'perhaps'
 * beneath a title, index 1 is found and reported as row 3.
 */
const findFault: ImportKind['findFault'] = (sheet, translate) => {
    const cells = sheet.getCells(ENABLED);
    const row = cells.findIndex((cell) => readTruth(cell) === undefined);
    return row < 0 ? undefined : {message: translate('spreadsheet.noYesOrNo', {value: cells[row] ?? '', row: sheet.getRowNumber(row)}), columns: [ENABLED]};
};

/**
 * A plain lookup of 'toString' or 'constructor' would find what objects inherit, so only own keys
 * count.
 */
const getOwn = <Value>(entries: Readonly<Record<string, Value>> | undefined, name: string): Value | undefined =>
    entries && Object.hasOwn(entries, name) ? entries[name] : undefined;

export const CATEGORIES: ImportKind = {
    testID: 'ImportedCategoriesPage',
    title: 'workspace.categories.importCategories',
    articleLink: CATEGORIES_ARTICLE_LINK,
    options: OPTIONS,
    findFault,
    send: (sheet, {id}) => {
        const categories = getPolicyCategories(id);
        importPolicyCategories(
            id,
            readEntries(sheet, (name) => getOwn(categories, name)?.['GL Code']),
        );
        // Returning undefined tells the page that there is no further step to go to.
        return undefined;
    },
    getListRoute: (route) => getCategoryRoad(route).list,
    getStartRoute: (route) => getCategoryRoad(route).importSheet,
};

export const TAGS: ImportKind = {
    testID: 'ImportedTagsPage',
    title: 'workspace.tags.importTags',
    articleLink: TAGS_ARTICLE_LINK,
    options: OPTIONS,
    findFault,
    callsRolesByValue: true,
    send: (sheet, {id}) => {
        // Codes are looked up in the list at index 0 only. The name is escaped for this lookup
        // alone and sent unescaped.
        const {tags} = getTagList(getPolicyTags(id), 0);
        importPolicyTags(
            id,
            readEntries(sheet, (name) => getOwn(tags, escapeTagName(name))?.['GL Code']),
        );
        return undefined;
    },
    getListRoute: ({params: {policyID, backTo}}) => backTo ?? ROUTES.WORKSPACE_TAGS.getRoute(policyID),
    getStartRoute: ({params: {policyID, backTo}}) =>
        backTo ? ROUTES.SETTINGS_TAGS_IMPORT.getRoute(policyID, backTo) : ROUTES.WORKSPACE_TAGS_IMPORT.getRoute(policyID),
};
