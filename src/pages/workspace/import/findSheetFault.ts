import type {Translate} from '@/languages';
import {findDuplicate, type Sheet} from '@/libs/model/SpreadsheetUtils';
import type {ImportKind, SheetFault} from './types';

/** The first thing that keeps a sheet from being imported. Nothing is sent before it has been put right. */
export function findSheetFault(
    {options, callsRolesByValue, findFault}: Pick<ImportKind, 'options' | 'callsRolesByValue' | 'findFault'>,
    sheet: Sheet,
    roles: readonly string[],
    translate: Translate,
): SheetFault | undefined {
    const missing = options.find(({role, isRequired}) => isRequired && !sheet.has(role));
    if (missing) {
        return {message: translate('spreadsheet.fieldNotMapped', {fieldName: translate(missing.text)}), columns: []};
    }
    const duplicate = findDuplicate(roles);
    const duplicated = options.find(({role}) => role === duplicate);
    if (duplicated) {
        const fieldName = callsRolesByValue ? duplicated.role : translate(duplicated.text);
        return {message: translate('spreadsheet.singleFieldMultipleColumns', {fieldName}), columns: [duplicated.role]};
    }
    if (sheet.rowCount === 0) {
        return {message: translate('spreadsheet.noRows'), columns: []};
    }
    if (sheet.longRowNumber) {
        return {message: translate('spreadsheet.longRow', {row: sheet.longRowNumber}), columns: []};
    }
    for (const {role} of options) {
        const row = sheet.getCells(role).findIndex((cell) => cell.startsWith('='));
        if (row >= 0) {
            return {message: translate('spreadsheet.formula', {row: sheet.getRowNumber(row)}), columns: [role]};
        }
    }
    for (const {role, text} of options.filter(({mustBeFilled}) => mustBeFilled)) {
        const row = sheet.getCells(role).findIndex((cell) => !cell.trim());
        if (row >= 0) {
            return {message: translate('spreadsheet.emptyMappedField', {fieldName: translate(text), row: sheet.getRowNumber(row)}), columns: [role]};
        }
    }
    return findFault?.(sheet, translate);
}
