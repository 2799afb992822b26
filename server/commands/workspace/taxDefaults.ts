import {WRITE_COMMANDS} from '@/COMMANDS';
import type {Policy} from '@/types';
import {getOwn} from '../../records/workspaces/coding';
import {text} from '../parameters';
import {Refusal} from '../Refusal';
import {workspaceSetting} from '../settings';

function requireUsableRate({taxRates}: Policy, taxCode: string): void {
    const rate = getOwn(taxRates?.taxes, taxCode);
    if (!rate || rate.isDisabled) {
        throw Refusal.notFound('tax rate', taxCode);
    }
}

export const taxDefaultCommands = [
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_TAXES_CURRENCY_DEFAULT, {taxCode: text}, ({taxCode}, policy) => {
        requireUsableRate(policy, taxCode);
        return {taxRates: {defaultExternalID: taxCode}};
    }),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT, {taxCode: text}, ({taxCode}, policy) => {
        requireUsableRate(policy, taxCode);
        return {taxRates: {foreignTaxDefault: taxCode}};
    }),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_CUSTOM_TAX_NAME, {customTaxName: text}, ({customTaxName}) => ({taxRates: {name: customTaxName}})),
];
