import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import type {NetSuiteConfig, NetSuiteConnection, QBDConfig, QBOConfig, SageIntacctConfig, XeroConfig} from '@/types';
import type {Place} from './buildFieldUpdates';

type Configs = {
    quickbooksOnline: QBOConfig;
    quickbooksDesktop: QBDConfig;
    xero: XeroConfig;
    netsuite: NetSuiteConfig;
    intacct: SageIntacctConfig;
};

/** The fields of a config that hold several settings, such as `export`. */
type GroupOf<Config> = {
    [Field in keyof Config]-?: NonNullable<Config[Field]> extends readonly unknown[] | string | number | boolean ? never : Field;
}[keyof Config];

/**
 * The settings of an accounting system, or one group of them. The marks of all groups stand together in the config.
 *
 *     buildFieldUpdates(inAccounting(policyID, 'xero', 'export'), {billDate})
 */
export function inAccounting<Name extends keyof Configs>(policyID: string, name: Name): Place<Configs[Name]>;
export function inAccounting<Name extends keyof Configs, Group extends GroupOf<Configs[Name]>>(
    policyID: string,
    name: Name,
    group: Group,
): Place<NonNullable<Configs[Name][Group]>>;
export function inAccounting(policyID: string, name: keyof Configs, group?: string): Place<object> {
    return (change, marks) => {
        const config = {...(group ? {[group]: change} : change), ...marks};
        // NetSuite's own settings lie deeper than those of the connection to it.
        const connection = name === 'netsuite' ? {options: {config}} : {config};
        return [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {connections: {[name]: connection}})];
    };
}

/** What NetSuite keeps outside its other settings: whether it syncs by itself. */
export function inNetSuiteConnection(policyID: string): Place<NonNullable<NetSuiteConnection['config']>> {
    return (change, marks) => [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {connections: {netsuite: {config: {...change, ...marks}}}})];
}
