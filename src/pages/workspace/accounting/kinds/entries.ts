import {CONST} from '@/CONST';
import type {ConnectionName, IntegrationEntityMap} from '@/types';
import {isImported, readMethod} from './choices';
import type {ConnectionPage} from './connectionPage';
import type {Entry} from './settingsPage';

// What the settings pages of all systems have in common.

type Page = Pick<ConnectionPage<ConnectionName>, 'connectionName' | 'translate'>;

const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

/** The chart of accounts always comes as categories. Whether new ones can be used at once is a choice. */
export function listAccountEntries({translate}: Page, setting: string, areNewEnabled: boolean | undefined, onToggle: (isOn: boolean) => void): Entry[] {
    return [
        {settings: [], title: translate('workspace.connection.import'), isActive: true},
        {settings: [], description: translate('workspace.connection.displayedAs'), title: translate('workspace.common.categories')},
        {
            settings: [setting],
            title: translate('workspace.connection.accountsSwitchTitle'),
            subtitle: translate('workspace.connection.accountsSwitchDescription'),
            isActive: !!areNewEnabled,
            onToggle,
        },
    ];
}

type Imported = {
    setting: string;
    value: string | undefined;
    /** The page that chooses between tags and report fields. */
    route: string;
    onChange: (value: IntegrationEntityMap) => void;
    /** What "on" means, unless it is tags. */
    whenOn?: typeof REPORT_FIELD | typeof TAG;
};

/** A list of the system that comes into the workspace or doesn't, and as what. */
export function listImportEntries({translate}: Page, {setting, value, route, onChange, whenOn = TAG}: Imported): Entry[] {
    return [
        {
            settings: [setting],
            title: translate('workspace.connection.import'),
            isActive: isImported(value),
            onToggle: (isOn) => onChange(isOn ? whenOn : NONE),
            inside: [
                {
                    settings: [setting],
                    description: translate('workspace.connection.displayedAs'),
                    title: translate(`workspace.connection.displayedAsValues.${value === REPORT_FIELD ? REPORT_FIELD : TAG}.label`),
                    route,
                },
            ],
        },
    ];
}

/** What a row of the import page shows of such a list. */
export function nameImport({translate}: Page, value: string | undefined): string {
    const isKnown = value === TAG || value === REPORT_FIELD;
    return translate(`workspace.accounting.importTypes.${isKnown ? value : NONE}`);
}

type AutoSync = {
    isOn: boolean | undefined;
    onToggle: (isOn: boolean) => void;
    method: string | undefined;
    /** The page that chooses the method. */
    route: string;
    settings?: {autoSync: string; method: string};
    subtitle?: string;
};

export function listAutoSyncEntries(
    {connectionName, translate}: Page,
    {isOn, onToggle, method, route, settings = {autoSync: 'autoSync', method: 'accountingMethod'}, subtitle}: AutoSync,
): Entry[] {
    return [
        {
            settings: [settings.autoSync],
            title: translate('workspace.accounting.autoSync'),
            subtitle: subtitle ?? translate('workspace.accounting.autoSyncDescription', {connectionName}),
            isActive: !!isOn,
            onToggle,
            inside: [
                {
                    settings: [settings.method],
                    description: translate('workspace.connection.accountingMethods.label'),
                    title: translate(`workspace.connection.accountingMethods.values.${readMethod(method)}`),
                    hintText: translate(`workspace.connection.accountingMethods.alternateText.${readMethod(method)}`),
                    route,
                },
            ],
        },
    ];
}
