import {CONST} from '@/CONST';
import {getCleanedTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import type {CustomUnit, CustomUnitRate, Policy, PolicyCategories, PolicyReportField, PolicyTag, PolicyTagList, PolicyTagLists, TaxRate} from '@/types';
import {type Change, compareLists, type Entry, listChangedFields} from './entry';

const {POLICY_CHANGE_LOG: LOG} = CONST.REPORT.ACTIONS.TYPE;
const {FIELD_LIST_TITLE} = CONST.POLICY.FIELDS;
const GL_CODE = 'GL Code';

/** Whoever is renamed stands in the list under another name, and keeps the old one in a field. */
function compareRenamed<Value>(change: Change<Readonly<Record<string, Value>> | undefined>, readFormerName: (value: Value) => string | undefined) {
    const {added, kept, removed} = compareLists(change);
    const renamed = added.flatMap(([name, after]) => {
        const former = removed.find(([oldName]) => oldName === readFormerName(after));
        return former ? [{name, oldName: former[0], before: former[1], after}] : [];
    });
    return {
        added: added.filter(([name]) => !renamed.some((one) => one.name === name)),
        removed: removed.filter(([name]) => !renamed.some(({oldName}) => oldName === name)),
        renamed,
        kept,
    };
}

/** A limit that is off is none. */
const toLimit = (amount: number | null | undefined) => (amount === CONST.DISABLED_MAX_EXPENSE_VALUE ? undefined : (amount ?? undefined));

export function describeCategories(change: Change<PolicyCategories>, currency: string): Entry[] {
    const {added, kept, removed, renamed} = compareRenamed(change, ({previousCategoryName}) => previousCategoryName);
    const update = (categoryName: string, details: Entry['details']) => ({actionName: LOG.UPDATE_CATEGORY, details: {categoryName, currency, ...details}});
    return [
        ...removed.map(([categoryName]) => ({actionName: LOG.DELETE_CATEGORY, details: {categoryName}})),
        ...added.map(([categoryName]) => ({actionName: LOG.ADD_CATEGORY, details: {categoryName}})),
        ...renamed.map(({name, oldName}) => update(name, {updatedField: 'name', oldValue: oldName, newValue: name})),
        ...kept.flatMap(({name, before, after}) =>
            listChangedFields([
                ['enabled', before.enabled, after.enabled],
                [GL_CODE, before[GL_CODE], after[GL_CODE]],
                ['Payroll Code', before['Payroll Code'], after['Payroll Code']],
                ['commentHint', before.commentHint, after.commentHint],
                ['maxExpenseAmount', toLimit(before.maxExpenseAmount), toLimit(after.maxExpenseAmount)],
                ['maxAmountNoReceipt', before.maxAmountNoReceipt ?? undefined, after.maxAmountNoReceipt ?? undefined],
                // The first limit says of itself what it counts for.
                ['expenseLimitType', before.expenseLimitType ?? after.expenseLimitType, after.expenseLimitType],
            ]).map(({field, oldValue, newValue}) => update(name, {updatedField: field, oldValue, newValue})),
        ),
    ];
}

function describeTagsOf(tagListName: string, change: Change<PolicyTagList['tags']>): Entry[] {
    const {added, kept, removed, renamed} = compareRenamed<PolicyTag>(change, ({previousTagName}) => previousTagName);
    const tell = (actionName: Entry['actionName'], name: string, details: Entry['details'] = {}) => ({
        actionName,
        details: {tagListName, tagName: getCleanedTagName(name), ...details},
    });
    return [
        ...removed.map(([name]) => tell(LOG.DELETE_TAG, name)),
        ...added.map(([name]) => tell(LOG.ADD_TAG, name)),
        ...renamed.map(({name, oldName}) => tell(LOG.UPDATE_TAG_NAME, name, {oldName: getCleanedTagName(oldName), newName: getCleanedTagName(name)})),
        ...kept.flatMap(({name, before, after}) => [
            ...(before.enabled === after.enabled ? [] : [tell(LOG.UPDATE_TAG_ENABLED, name, {enabled: after.enabled})]),
            ...listChangedFields([[GL_CODE, before[GL_CODE], after[GL_CODE]]]).map(({field, oldValue, newValue = ''}) =>
                tell(LOG.UPDATE_TAG, name, {updatedField: field, oldValue, newValue}),
            ),
        ]),
    ];
}

/** A level that stands in the place of another one is that one with a new name. */
export function describeTagLists({before, after}: Change<PolicyTagLists>): Entry[] {
    return Object.entries(after).flatMap(([name, list]) => {
        const former = before[name] ?? Object.values(before).find((other) => other.orderWeight === list.orderWeight && !Object.hasOwn(after, other.name));
        const isRenamed = former && former.name !== list.name;
        return [
            ...(isRenamed ? [{actionName: LOG.UPDATE_TAG_LIST_NAME, details: {oldName: former.name, newName: list.name}}] : []),
            ...describeTagsOf(name, {before: former?.tags ?? {}, after: list.tags ?? {}}),
        ];
    });
}

export function describeTaxes({before, after}: Change<Policy>): Entry[] {
    // The first ones come with the feature.
    if (!before.taxRates?.taxes || !after.taxRates?.taxes) {
        return [];
    }
    const change = {before: before.taxRates.taxes, after: after.taxRates.taxes};
    const {added, kept, removed, renamed} = compareRenamed<TaxRate>(change, ({previousTaxCode}) => previousTaxCode);
    return [
        ...removed.map(([, {name: taxName}]) => ({actionName: LOG.DELETE_TAX, details: {taxName}})),
        ...added.map(([, {name: taxName}]) => ({actionName: LOG.ADD_TAX, details: {taxName}})),
        ...[...kept, ...renamed].flatMap((tax) =>
            listChangedFields([
                ['name', tax.before.name, tax.after.name],
                ['code', 'oldName' in tax ? String(tax.oldName) : tax.name, tax.name],
                ['rate', tax.before.value, tax.after.value],
                ['enabled', !tax.before.isDisabled, !tax.after.isDisabled],
            ]).map(({field: updatedField, oldValue, newValue}) => ({
                actionName: LOG.UPDATE_TAX,
                details: {taxName: tax.after.name, updatedField, oldValue, newValue},
            })),
        ),
    ];
}

/** Such as "$0.655": a distance costs parts of a cent. */
const formatRate = (hundredths: number, currency: string) =>
    new Intl.NumberFormat('en', {style: 'currency', currency, maximumFractionDigits: 4}).format(hundredths / 100);

function describeRate(unit: CustomUnit, {before, after}: Change<CustomUnitRate>, {outputCurrency, taxRates}: Policy): Entry[] {
    const {taxRateExternalID: oldTax = '', taxClaimablePercentage: oldShare} = before.attributes ?? {};
    const {taxRateExternalID: newTax = '', taxClaimablePercentage: newShare} = after.attributes ?? {};
    const show = ({rate = 0, currency = outputCurrency}: CustomUnitRate) => formatRate(rate, currency);
    const [formerTax, nextTax] = [taxRates?.taxes[oldTax], taxRates?.taxes[newTax]];
    const changes: Entry['details'][] = [
        ...(before.rate === after.rate ? [] : [{updatedField: 'rate', oldValue: show(before), newValue: show(after)}]),
        ...(!!before.enabled === !!after.enabled ? [] : [{updatedField: 'enabled', oldValue: !!before.enabled, newValue: !!after.enabled}]),
        ...(oldTax === newTax || !nextTax
            ? []
            : [
                  {
                      updatedField: 'taxRateExternalID',
                      oldValue: formerTax?.name,
                      newValue: nextTax.name,
                      oldTaxPercentage: formerTax?.value,
                      newTaxPercentage: nextTax.value,
                  },
              ]),
        ...(oldShare === newShare || newShare === undefined ? [] : [{updatedField: 'taxClaimablePercentage', oldValue: oldShare, newValue: newShare}]),
    ];
    return changes.map((details) => ({
        actionName: LOG.UPDATE_CUSTOM_UNIT_RATE,
        details: {customUnitName: unit.name, customUnitRateName: after.name ?? before.name, ...details},
    }));
}

export function describeUnits({before, after}: Change<Policy>): Entry[] {
    return compareLists({before: before.customUnits, after: after.customUnits}).kept.flatMap((unit) => {
        const {name: customUnitName} = unit.after;
        const rates = compareLists({before: unit.before.rates, after: unit.after.rates});
        const tell = (actionName: Entry['actionName'], {name: rateName}: CustomUnitRate) => ({actionName, details: {customUnitName, rateName}});
        const fields = listChangedFields([
            ['unit', unit.before.attributes?.unit, unit.after.attributes?.unit],
            ['defaultCategory', unit.before.defaultCategory, unit.after.defaultCategory],
            ['taxEnabled', !!unit.before.attributes?.taxEnabled, !!unit.after.attributes?.taxEnabled],
        ]);
        return [
            ...fields.map(({field: updatedField, oldValue = '', newValue = ''}) => ({
                actionName: LOG.UPDATE_CUSTOM_UNIT,
                details: {customUnitName, updatedField, oldValue, newValue},
            })),
            ...rates.removed.map(([, rate]) => tell(LOG.DELETE_CUSTOM_UNIT_RATE, rate)),
            ...rates.added.map(([, rate]) => tell(LOG.ADD_CUSTOM_UNIT_RATE, rate)),
            ...rates.kept.flatMap((rate) => describeRate(unit.after, rate, after)),
        ];
    });
}

function describeOptions(fieldName: string, {before, after}: Change<PolicyReportField>): Entry[] {
    const [earlier, later] = [before.values ?? [], after.values ?? []];
    const wasOff = (name: string) => !!before.disabledOptions?.[earlier.indexOf(name)];
    const isOff = (name: string) => !!after.disabledOptions?.[later.indexOf(name)];
    const toggled = later.filter((name) => earlier.includes(name) && wasOff(name) !== isOff(name));
    const areAlike = new Set(later.map(isOff)).size === 1;
    const tell = (updateType: string, optionName: string | undefined, details: Entry['details'] = {}) => ({
        actionName: LOG.UPDATE_REPORT_FIELD,
        details: {fieldName, updateType, optionName, ...details},
    });
    return [
        ...earlier.filter((name) => !later.includes(name)).map((name) => tell('removedOption', name)),
        ...later.filter((name) => !earlier.includes(name)).map((name) => tell('addedOption', name)),
        ...(toggled.length > 1 && areAlike
            ? [tell('updatedAllDisabled', toggled[0], {allEnabled: !isOff(toggled[0] ?? ''), toggledOptionsCount: toggled.length})]
            : toggled.map((name) => tell('changedOptionDisabled', name, {optionEnabled: !isOff(name)}))),
    ];
}

function describeDefault(before: PolicyReportField | undefined, {name: fieldName, defaultValue}: PolicyReportField): Entry[] {
    const isNew = !!defaultValue && defaultValue !== before?.defaultValue;
    return isNew ? [{actionName: LOG.UPDATE_REPORT_FIELD, details: {fieldName, updateType: 'updatedDefaultValue', defaultValue}}] : [];
}

export function describeReportFields({before, after}: Change<Policy>): Entry[] {
    const {added, kept, removed} = compareLists({before: before.fieldList, after: after.fieldList});
    const tell = (actionName: Entry['actionName'], {name: fieldName, type: fieldType}: PolicyReportField) => ({actionName, details: {fieldName, fieldType}});
    return [
        ...removed.map(([, field]) => tell(LOG.DELETE_REPORT_FIELD, field)),
        // Every report has a title, whether the workspace says how it is made or not.
        ...added.flatMap(([key, field]) => (key === FIELD_LIST_TITLE ? describeDefault(undefined, field) : tell(LOG.ADD_REPORT_FIELD, field))),
        ...kept.flatMap((field) => [...describeDefault(field.before, field.after), ...describeOptions(field.after.name, field)]),
    ];
}
