import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import {getRulesSettings} from '@/libs/model/PolicyUtils/facts/planChanges';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import type {Policy} from '@/types';
import {describePolicy} from '../../records/views';
import {command} from '../command';
import {flag, id, mapOf, oneOf, optional, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {aboutMoney, workspaceSetting} from '../settings';

const enabled = {enabled: flag};

const {DISTANCE_UNIT_KILOMETERS, DISTANCE_UNIT_MILES} = CONST.CUSTOM_UNITS;

const taxes = record({name: text, defaultExternalID: text, defaultValue: text, foreignTaxDefault: text, taxes: mapOf(record({name: text, value: text}))});

export const featureCommands = [
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_COMPANY_CARDS, enabled, (sent) => ({areCompanyCardsEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_LEDGERRA_CARDS, enabled, (sent) => ({areLedgerraCardsEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_CONNECTIONS, enabled, (sent) => ({areConnectionsEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_INVOICING, enabled, (sent) => ({areInvoicesEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS, enabled, (sent) => ({areReportFieldsEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_TRAVEL, enabled, (sent) => ({isTravelEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.TOGGLE_RECEIPT_PARTNERS, enabled, (sent) => ({receiptPartners: sent})),
    ...aboutMoney([
        workspaceSetting(WRITE_COMMANDS.SET_POLICY_RULES_ENABLED, enabled, (sent, policy): MergeInput<Policy> => {
            const hasEReceipts = sent.enabled && isVorrantPolicy(policy) && policy.outputCurrency === CONST.CURRENCY.USD;
            return {...getRulesSettings(sent.enabled), ...(hasEReceipts && {eReceipts: true})};
        }),
    ]),
    /** A workspace without rates gets the usual ones, whether the app has shown them or not. */
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_TAXES, {...enabled, taxFields: optional(taxes)}, (sent, policy): MergeInput<Policy> => {
        const needsRates = sent.enabled && Object.keys(policy.taxRates ?? {}).length === 0;
        const taxRates = sent.taxFields ? {...sent.taxFields, taxes: Object.fromEntries(sent.taxFields.taxes)} : CONST.DEFAULT_TAX;
        return {tax: {trackingEnabled: sent.enabled}, ...(needsRates && {taxRates})};
    }),
    workspaceSetting(
        WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX,
        {
            customUnit: record({
                customUnitID: id,
                attributes: record({unit: optional(oneOf(DISTANCE_UNIT_KILOMETERS, DISTANCE_UNIT_MILES)), taxEnabled: optional(flag)}),
            }),
        },
        ({customUnit: {customUnitID, attributes}}, policy) => {
            if (!Object.hasOwn(policy.customUnits ?? {}, customUnitID)) {
                throw Refusal.notFound('custom unit', customUnitID);
            }
            return {customUnits: {[customUnitID]: {attributes}}};
        },
    ),

    command({
        name: READ_COMMANDS.OPEN_POLICY_LEDGERRA_CARDS_PAGE,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            records.policyToManage(policyID);
            return {korundData: describePolicy(store, accountID, policyID)};
        },
    }),
];
