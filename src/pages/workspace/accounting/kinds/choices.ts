import {COMMON_CONST, CONST} from '@/CONST';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import type {Choice} from '@/pages/frames/ChoiceList';
import type {AccountingEntry, ConnectionName} from '@/types';
import type {ConnectionPage} from './connectionPage';
import type {Selection} from './selectionPage';

// What the lists of all systems have in common. Each gives a part of a selection: the page adds its settings, its way back and its writer.

type Page = Pick<ConnectionPage<ConnectionName>, 'connectionName' | 'translate'>;
type Part = Pick<Selection, 'choices' | 'empty' | 'isDefault' | 'text' | 'title' | 'value'>;

/** An account, vendor or item that was read from the accounting system. Many people know it by its number. */
export const toChoice = ({id, name, glCode, fullyQualifiedName}: AccountingEntry): Choice<string> => ({
    value: id,
    label: name,
    description: glCode || (fullyQualifiedName === name ? undefined : fullyQualifiedName),
});

/** Of the system's accounts. */
export function chooseAccount({connectionName, translate}: Page, accounts: readonly AccountingEntry[] | undefined, value: string | undefined) {
    return {
        choices: (accounts ?? []).map(toChoice),
        value,
        empty: {
            title: translate('workspace.connection.noAccountsFound'),
            subtitle: translate('workspace.connection.noAccountsFoundDescription', {connectionName}),
        },
    } satisfies Partial<Part>;
}

/** Which accounts there are depends on what the expenses become. While that isn't chosen, the page leads to it by this route. */
export function chooseExportFirst({translate}: Page, route: string) {
    return {
        choices: [],
        value: undefined,
        empty: {
            title: translate('workspace.connection.chooseExportFirst'),
            subtitle: translate('workspace.connection.chooseExportFirstDescription'),
            button: {text: translate('workspace.connection.exportAs'), onPress: () => Navigation.navigate(route)},
        },
    } satisfies Partial<Part>;
}

export function chooseVendor({connectionName, translate}: Page, vendors: readonly AccountingEntry[] | undefined, value: string | undefined) {
    return {
        title: translate('workspace.connection.defaultVendor'),
        text: translate('workspace.connection.defaultVendorDescription'),
        choices: (vendors ?? []).map(toChoice),
        value,
        empty: {
            title: translate('workspace.connection.noVendorsFound'),
            subtitle: translate('workspace.connection.noVendorsFoundDescription', {connectionName}),
        },
    } satisfies Part;
}

/** The three dates that an export can carry, with the system's own name for each. */
export type ExportDates = Readonly<Record<'EXPORTED' | 'LAST_EXPENSE' | 'SUBMITTED', string>>;

const EXPORT_DATES = ['LAST_EXPENSE', 'EXPORTED', 'SUBMITTED'] as const;

export function chooseExportDate({connectionName, translate}: Page, dates: ExportDates, value: string | undefined) {
    return {
        title: translate('workspace.connection.exportDate'),
        text: translate('workspace.connection.exportDateDescription', {connectionName}),
        choices: EXPORT_DATES.map((date) => ({
            value: dates[date],
            label: translate(`workspace.connection.exportDateValues.${date}.label`),
            description: translate(`workspace.connection.exportDateValues.${date}.description`, {connectionName}),
        })),
        value,
    } satisfies Part;
}

/** What a row shows of it. */
export function nameExportDate({translate}: Page, dates: ExportDates, value: string | undefined): string {
    const date = EXPORT_DATES.find((name) => dates[name] === value);
    return translate(date ? `workspace.connection.exportDateValues.${date}.label` : 'workspace.connection.notConfigured');
}

const {ACCRUAL, CASH} = COMMON_CONST.INTEGRATIONS.ACCOUNTING_METHOD;

/** Without a choice expenses are exported once they are approved. */
export const readMethod = (value: string | undefined) => (value === CASH ? CASH : ACCRUAL);

export function chooseMethod({translate}: Page, value: string | undefined) {
    return {
        title: translate('workspace.connection.accountingMethods.label'),
        text: translate('workspace.connection.accountingMethods.description'),
        choices: [ACCRUAL, CASH].map((method) => ({
            value: method,
            label: translate(`workspace.connection.accountingMethods.values.${method}`),
            description: translate(`workspace.connection.accountingMethods.alternateText.${method}`),
        })),
        value: readMethod(value),
        isDefault: !value,
    } satisfies Part;
}

const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

/** Whether a list of the system comes into the workspace at all. */
export const isImported = (value: string | undefined) => !!value && value !== NONE;

export function chooseDisplayedAs(
    {translate}: Page,
    value: string | undefined,
    offered: ReadonlyArray<typeof REPORT_FIELD | typeof TAG> = [TAG, REPORT_FIELD],
) {
    return {
        title: translate('workspace.connection.displayedAs'),
        choices: offered.map((kind) => ({value: kind, ...nameKind(translate, kind)})),
        value,
    } satisfies Part;
}

const nameKind = (translate: Page['translate'], kind: typeof REPORT_FIELD | typeof TAG) => ({
    label: translate(`workspace.connection.displayedAsValues.${kind}.label`),
    description: translate(`workspace.connection.displayedAsValues.${kind}.description`),
});

/** Report fields belong to the upper plan. */
export const needsUpgrade = (page: Pick<ConnectionPage<ConnectionName>, 'policy'>, value: string) => value === REPORT_FIELD && !isVorrantPolicy(page.policy);

/** What a row shows of an account, vendor or item that is stored by its ID. */
export function nameEntry({translate}: Page, entries: readonly AccountingEntry[] | undefined, id: string | undefined): string {
    return entries?.find((entry) => entry.id === id)?.name ?? translate('workspace.connection.notConfigured');
}
