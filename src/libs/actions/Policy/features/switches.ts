import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {goBackWhenEnableFeature} from '@/libs/actions/Policy/categories';
import {getWorkspaceEReceiptsEnabledKorundData} from '@/libs/actions/Policy/eReceipts';
import {buildFieldUpdates, type FieldChange} from '@/libs/actions/settings/buildFieldUpdates';
import {inCustomUnit, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {getFirstNames, getRulesSettings, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {write, writeWithNoDuplicatesEnableFeatureConflicts} from '@/libs/network/API';
import {getAuthToken} from '@/libs/network/NetworkStore';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {ROUTES} from '@/ROUTES';
import type {CustomUnit, Policy, PolicyTaxRates} from '@/types';

const {MORE_FEATURES} = CONST.POLICY;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type Feature = (typeof MORE_FEATURES)[keyof typeof MORE_FEATURES];

const inPolicy = (policyID: string, value: MergeInput<Policy>) => mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), value);

/** @param feature under whose name the page looks for the pending change, and for the refused one */
function buildSwitch(policyID: string, feature: Feature, change: FieldChange<Policy>): UpdateLists {
    return buildFieldUpdates(inWorkspace(policyID), change, {marks: [feature]});
}

/** On a phone the menu, where the feature now has its row, lies behind the page of switches. */
function showInMenu(policyID: string, enabled: boolean): void {
    if (enabled && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}

export function enableCompanyCards(policyID: string, enabled: boolean, shouldGoBack = true): void {
    const feature = MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED;
    const lists = buildSwitch(policyID, feature, {[feature]: enabled});
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_COMPANY_CARDS, {policyID, enabled}, lists);
    showInMenu(policyID, enabled && shouldGoBack);
}

export function navigateToLedgerraCardPage(policyID: string): void {
    Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(policyID));
}

export function enableLedgerraCard(policyID: string, enabled: boolean, shouldNavigateToLedgerraCardPage = false): void {
    if (!getAuthToken()) {
        return;
    }
    const feature = MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED;
    const lists = buildSwitch(policyID, feature, {[feature]: enabled});
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_LEDGERRA_CARDS, {policyID, enabled}, lists);
    if (enabled && shouldNavigateToLedgerraCardPage) {
        navigateToLedgerraCardPage(policyID);
    } else {
        showInMenu(policyID, enabled);
    }
}

export function enablePolicyConnections(policyID: string, enabled: boolean): void {
    const feature = MORE_FEATURES.ARE_CONNECTIONS_ENABLED;
    const lists = buildSwitch(policyID, feature, {[feature]: enabled});
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_CONNECTIONS, {policyID, enabled}, lists);
    showInMenu(policyID, enabled);
}

export function enablePolicyInvoicing(policyID: string, enabled: boolean): void {
    const feature = MORE_FEATURES.ARE_INVOICES_ENABLED;
    const lists = buildSwitch(policyID, feature, {[feature]: enabled});
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_INVOICING, {policyID, enabled}, lists);
    showInMenu(policyID, enabled);
}

export function enablePolicyTravel(policyID: string, enabled: boolean): void {
    const feature = MORE_FEATURES.IS_TRAVEL_ENABLED;
    const lists = buildSwitch(policyID, feature, {[feature]: enabled});
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_TRAVEL, {policyID, enabled}, lists);
    showInMenu(policyID, enabled);
}

/** The switch of report fields stands above their list, so the page stays open. */
export function enablePolicyReportFields(policyID: string, enabled: boolean): void {
    const feature = MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED;
    const lists = buildSwitch(policyID, feature, {[feature]: enabled});
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS, {policyID, enabled}, lists);
}

export function navigateToReceiptPartnersPage(policyID: string): void {
    Navigation.navigate(ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(policyID));
}

export function enablePolicyReceiptPartners(policyID: string, enabled: boolean, shouldNavigateToReceiptPartnersPage = false): void {
    const lists = buildSwitch(policyID, MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED, {receiptPartners: {enabled}});
    write(WRITE_COMMANDS.TOGGLE_RECEIPT_PARTNERS, {policyID, enabled}, lists);
    if (enabled && shouldNavigateToReceiptPartnersPage) {
        navigateToReceiptPartnersPage(policyID);
    } else {
        showInMenu(policyID, enabled);
    }
}

/** Without rules no limit holds. With them, a workspace of the upper plan in dollars gets e-receipts. */
export function enablePolicyRules(policyID: string, enabled: boolean, shouldGoBack = true): void {
    const policy = getPolicy(policyID);
    const hasEReceipts = enabled && isVorrantPolicy(policy) && policy?.outputCurrency === CONST.CURRENCY.USD;
    const lists = joinUpdateLists(
        buildSwitch(policyID, MORE_FEATURES.ARE_RULES_ENABLED, getRulesSettings(enabled)),
        hasEReceipts ? getWorkspaceEReceiptsEnabledKorundData(policyID, true) : undefined,
    );
    write(WRITE_COMMANDS.SET_POLICY_RULES_ENABLED, {policyID, enabled}, lists);
    showInMenu(policyID, enabled && shouldGoBack);
}

function getDefaultTax() {
    const {tax, taxExempt, taxRate} = getFirstNames();
    const {id_TAX_EXEMPT, id_TAX_RATE_1} = CONST.DEFAULT_TAX.taxes;
    return {...CONST.DEFAULT_TAX, name: tax, taxes: {id_TAX_EXEMPT: {...id_TAX_EXEMPT, name: taxExempt}, id_TAX_RATE_1: {...id_TAX_RATE_1, name: taxRate}}};
}

function buildDefaultRates(policyID: string): UpdateLists {
    const {taxes, ...settings} = getDefaultTax();
    const mark = <Mark>(pendingAction: Mark) => Object.fromEntries(Object.entries(taxes).map(([code, rate]) => [code, {...rate, pendingAction}]));
    const taxRates: PolicyTaxRates = {...settings, taxes: mark(ADD)};
    return takenBack([inPolicy(policyID, {taxRates})], [inPolicy(policyID, {taxRates: {taxes: mark(null)}})]);
}

/** A workspace that had no tax rates yet begins with the usual ones. */
export function enablePolicyTaxes(policyID: string, enabled: boolean): void {
    const {taxRates} = getPolicy(policyID) ?? {};
    const needsRates = enabled && Object.keys(taxRates ?? {}).length === 0;
    const rates = Object.values(taxRates?.taxes ?? {});
    // Switched off again before the server has heard of any, they would be on this device alone.
    const isTakingBack = !enabled && rates.length > 0 && rates.every(({pendingAction}) => pendingAction === ADD);
    const parameters: CommandParameters[typeof WRITE_COMMANDS.ENABLE_POLICY_TAXES] = {
        policyID,
        enabled,
        ...(needsRates && {taxFields: JSON.stringify(getDefaultTax())}),
    };
    const lists = joinUpdateLists(
        buildSwitch(policyID, MORE_FEATURES.ARE_TAXES_ENABLED, {tax: {trackingEnabled: enabled}, ...(isTakingBack && {taxRates: null})}),
        needsRates ? buildDefaultRates(policyID) : undefined,
    );
    writeWithNoDuplicatesEnableFeatureConflicts(WRITE_COMMANDS.ENABLE_POLICY_TAXES, parameters, lists);
    showInMenu(policyID, enabled);
}

/** @param attributes all of the unit's, with `taxEnabled` as wanted */
export function enableDistanceRequestTax(policyID: string, customUnitName: string, customUnitID: string, attributes: CustomUnit['attributes']): void {
    const customUnit = JSON.stringify({customUnitName, customUnitID, attributes});
    const lists = buildFieldUpdates(inCustomUnit(policyID, customUnitID), {attributes}, {marks: ['taxEnabled']});
    write(WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX, {policyID, customUnit}, lists);
}
