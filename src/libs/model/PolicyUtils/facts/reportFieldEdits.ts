import {CONST} from '@/CONST';
import {FORMULA_PART_TYPES, parse} from '@/libs/model/ReportTitleFormula/facts/syntax';
import {getReportFieldKey} from '@/libs/model/ReportUtils/facts/reportFields';
import type {Maybe, PolicyReportField} from '@/types';

const {FORMULA, TEXT} = CONST.REPORT_FIELD_TYPES;

type FieldList = Maybe<Record<string, PolicyReportField>>;

/** With this the IDs of all fields begin that people make. */
export const REPORT_FIELD_PREFIX = 'field_id_';

/** "Project code" gives "field_id_PROJECT_CODE". */
export function generateFieldID(name: string): string {
    return `${REPORT_FIELD_PREFIX}${name.replace(CONST.REGEX.ANY_SPACE, '_').toUpperCase()}`;
}

/** Whether a field has this name, or one that would be kept under the same key. */
export function isReportFieldNameExisting(fieldList: FieldList, name: string): boolean {
    const isSameName = (field: PolicyReportField) => field.name.toLowerCase() === name.toLowerCase();
    return Object.values(fieldList ?? {}).some(isSameName) || Object.hasOwn(fieldList ?? {}, getReportFieldKey(generateFieldID(name)));
}

/** Whether some of a text is worked out for each report, as "{report:id}" is. */
export function hasFormulaPartsInInitialValue(value: unknown): boolean {
    return typeof value === 'string' && parse(value).some(({type}) => type !== FORMULA_PART_TYPES.FREETEXT);
}

/** What a text makes of its field: one with a formula in it can't be filled in by hand. */
export function getTypeForInitialValue(type: PolicyReportField['type'] | undefined, value: string): PolicyReportField['type'] {
    if (type && type !== TEXT && type !== FORMULA) {
        return type;
    }
    return hasFormulaPartsInInitialValue(value) ? FORMULA : TEXT;
}

/** Fields of a list that change together: the value that a report begins with is one that can be chosen. */
export type ListChoices = Required<Pick<PolicyReportField, 'defaultValue' | 'disabledOptions' | 'values'>>;

const readChoices = ({defaultValue = '', disabledOptions = [], values = []}: PolicyReportField): ListChoices => ({
    defaultValue,
    values,
    disabledOptions: values.map((_value, index) => !!disabledOptions[index]),
});

export function withListValue(field: PolicyReportField, name: string): ListChoices {
    const {defaultValue, disabledOptions, values} = readChoices(field);
    return {defaultValue, values: [...values, name], disabledOptions: [...disabledOptions, false]};
}

export function withoutListValues(field: PolicyReportField, indexes: readonly number[]): ListChoices {
    const {defaultValue, disabledOptions, values} = readChoices(field);
    const isLeft = (_item: unknown, index: number) => !indexes.includes(index);
    return {
        defaultValue: indexes.some((index) => values[index] === defaultValue) ? '' : defaultValue,
        values: values.filter(isLeft),
        disabledOptions: disabledOptions.filter(isLeft),
    };
}

export function withListValuesEnabled(field: PolicyReportField, indexes: readonly number[], enabled: boolean): ListChoices {
    const {defaultValue, disabledOptions, values} = readChoices(field);
    return {
        defaultValue: !enabled && indexes.some((index) => values[index] === defaultValue) ? '' : defaultValue,
        values,
        disabledOptions: disabledOptions.map((isOff, index) => (indexes.includes(index) ? !enabled : isOff)),
    };
}
