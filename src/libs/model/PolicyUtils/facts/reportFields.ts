import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import type {PolicyReportField} from '@/types';

const LABEL_KEYS = {
    text: 'workspace.reportFields.textType',
    date: 'workspace.reportFields.dateType',
    list: 'workspace.reportFields.dropdownType',
    formula: 'workspace.reportFields.formulaType',
} as const satisfies Record<PolicyReportField['type'], PlainTranslationKey>;

const HINT_KEYS = {
    text: 'workspace.reportFields.textAlternateText',
    date: 'workspace.reportFields.dateAlternateText',
    list: 'workspace.reportFields.dropdownAlternateText',
    formula: 'workspace.reportFields.formulaAlternateText',
} as const satisfies Record<PolicyReportField['type'], PlainTranslationKey>;

const toKnownType = (type: string | undefined) => Object.values(CONST.REPORT_FIELD_TYPES).find((known) => known === type);

export function getReportFieldTypeTranslationKey(type: string | undefined): PlainTranslationKey | undefined {
    const known = toKnownType(type);
    return known && LABEL_KEYS[known];
}

export function getReportFieldAlternativeTextTranslationKey(type: string | undefined): PlainTranslationKey | undefined {
    const known = toKnownType(type);
    return known && HINT_KEYS[known];
}
