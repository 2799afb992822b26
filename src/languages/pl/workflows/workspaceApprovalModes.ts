/*
 * Polish names of the workspace approval modes; dynamicExternal and billcom hold upper-case
 * identifiers instead of translated words.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Prześlij i zamknij',
    submitAndApprove: 'Prześlij i zatwierdź',
    advanced: 'Zaawansowane',
    dynamicExternal: 'DYNAMIC_EXTERNAL',
    smartReport: 'INTELIGENTNY RAPORT',
    billcom: 'BILLCOM',
};
