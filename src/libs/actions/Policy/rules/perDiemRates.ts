/*
 * Switches daily rates on or off for a workspace, edits its destinations and their sub-rates, and
 * imports, exports and loads them. The edits take the unit from the caller, work out only what
 * changes in its rates and pass that to `saveUnit`, which updates the device and sends the merged
 * unit. An edit that has nothing to change passes an empty object, and `saveUnit` then sends
 * nothing. The reading functions do nothing without a workspace ID.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, setUpdate} from '@/korund';
import {mergeValues} from '@/korund/merge';
import {downloadCSV} from '@/libs/actions/ExpenseReport/exports';
import {goBackWhenEnableFeature} from '@/libs/actions/Policy/categories';
import {updateImportSpreadsheetData} from '@/libs/actions/Policy/coding/importResult';
import {generateCustomUnitID} from '@/libs/actions/Policy/workspaceParts';
import {buildFieldUpdates, closeFieldErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inCustomUnit, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {buildPerDiemUnit, removeSubRates, type SubRatePlace} from '@/libs/model/PolicyUtils';
import {getPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import type {CustomUnit, CustomUnitRate, SubRate} from '@/types';

export {generateCustomUnitID};

const QUICK_ACTION = KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE;

/** The button that repeats what the person did last can no longer do so. */
function isQuickActionGone(policyID: string): boolean {
    // With no stored quick action both values are undefined and the answer is false.
    const {action, chatReportID} = Korund.get(QUICK_ACTION) ?? {};
    const chat = getPolicyExpenseChat(getCurrentUserAccountID(), policyID);
    // The action has to point at this person's expense chat in this very workspace. The same
    // action in another workspace's chat still works and stays.
    return action === CONST.QUICK_ACTIONS.PER_DIEM && !!chat && chatReportID === chat.reportID;
}

/** @param customUnitID of the unit that counts days. Without one it is made, whichever way the switch goes. */
export function enablePerDiem(policyID: string, enabled: boolean, customUnitID?: string, shouldGoBack = false): void {
    // The ID is made on the device, so the unit stored at once and the one named in the command
    // are the same.
    const unitID = customUnitID ?? generateCustomUnitID();
    // False when the unit exists already. Spreading it into `change` then adds nothing, and the
    // stored unit is left alone.
    const customUnits = !customUnitID && {[unitID]: buildPerDiemUnit(unitID)};
    const change = {arePerDiemRatesEnabled: enabled, ...(customUnits && {customUnits})};
    // Only the switch is passed as a mark, even when a new unit is part of the change. The quick
    // action is cleared only on switching off, through `takenBack`, so that a refusal can bring it
    // back.
    const lists = joinUpdateLists(
        buildFieldUpdates(inWorkspace(policyID), change, {marks: ['arePerDiemRatesEnabled']}),
        !enabled && isQuickActionGone(policyID) ? takenBack([setUpdate(QUICK_ACTION, null)]) : undefined,
    );
    write(WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM, {policyID, enabled, customUnitID: unitID}, lists);
    // Leaving the page is for narrow layouts, and only after switching on when the caller asked
    // for it.
    if (enabled && shouldGoBack && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}

/**
 * Changes by rate ID. An entry names only the fields that change, and null stands for a rate that
 * goes.
 */
type RateChanges = Record<string, {name?: string; currency?: string; subRates?: SubRate[]} | null>;

/** The unit is sent whole. What is wrong with a destination stands in the unit, under the destination's ID. */
function saveUnit(policyID: string, customUnit: CustomUnit, rates: RateChanges): void {
    // Marks and errors of the unit belong to this device and are kept out of what is sent.
    const {pendingFields: _fields, errorFields: _errors, ...unit} = customUnit;
    if (!policyID || Object.keys(rates).length === 0) {
        return;
    }
    const change: MergeInput<Pick<CustomUnit, 'rates'>> = {rates};
    const lists = buildFieldUpdates(inCustomUnit(policyID, unit.customUnitID), change, {marks: Object.keys(rates)});
    // The same `change` goes to the device and into the JSON, so both end up alike. With Oslo and
    // Rome stored, a change of Oslo's name sends both rates, and Rome is as it was.
    write(WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT, {policyID, customUnit: JSON.stringify(mergeValues(unit, change))}, lists);
}

/**
 * Only the unit's own keys count, so an ID that matches an inherited property, such as 'toString',
 * finds no rate.
 */
const getRate = ({rates}: CustomUnit, rateID: string): CustomUnitRate | undefined => (Object.hasOwn(rates, rateID) ? rates[rateID] : undefined);

function changeSubRate(policyID: string, rateID: string, subRateID: string, customUnit: CustomUnit, change: Partial<SubRate>): void {
    // The list goes whole, with one entry replaced. A new rate of 6000 for S1 beside S2 at 2500
    // gives 6000 and 2500, in the same order. For an unknown `rateID` this is undefined, and
    // nothing is saved.
    const subRates = getRate(customUnit, rateID)?.subRates?.map((subRate) => (subRate.id === subRateID ? {...subRate, ...change} : subRate));
    saveUnit(policyID, customUnit, subRates ? {[rateID]: {subRates}} : {});
}

export function editPerDiemRateDestination(policyID: string, rateID: string, customUnit: CustomUnit, newDestination: string): void {
    // The rate keeps its ID: Oslo renamed to Bergen is still stored under 'Oslo', and so is its
    // error.
    saveUnit(policyID, customUnit, newDestination && getRate(customUnit, rateID) ? {[rateID]: {name: newDestination}} : {});
}

export function editPerDiemRateCurrency(policyID: string, rateID: string, customUnit: CustomUnit, newCurrency: string): void {
    saveUnit(policyID, customUnit, newCurrency && getRate(customUnit, rateID) ? {[rateID]: {currency: newCurrency}} : {});
}

export function editPerDiemRateSubrate(policyID: string, rateID: string, subRateID: string, customUnit: CustomUnit, newName: string): void {
    if (newName) {
        changeSubRate(policyID, rateID, subRateID, customUnit, {name: newName});
    }
}

/** @param newRate as it is stored: the amount times `CUSTOM_UNIT_RATE_BASE_OFFSET` */
export function editPerDiemRateAmount(policyID: string, rateID: string, subRateID: string, customUnit: CustomUnit, newRate: number): void {
    // Zero isn't accepted as an amount and sends nothing.
    if (newRate) {
        changeSubRate(policyID, rateID, subRateID, customUnit, {rate: newRate});
    }
}

/** A destination goes with its last sub-rate. */
export function deleteWorkspacePerDiemRates(policyID: string, customUnit: CustomUnit, subRates: readonly SubRatePlace[]): void {
    saveUnit(policyID, customUnit, removeSubRates(customUnit, subRates));
}

/** The rates come with the server's answer. @param rowsLength how many the result names */
export function importPerDiemRates(policyID: string, customUnitID: string, customUnitRates: readonly CustomUnitRate[], rowsLength: number): void {
    // These lists concern the message about the import, with `rowsLength` as its count. No rate is
    // changed on the device here.
    const lists = updateImportSpreadsheetData('spreadsheet.importPerDiemRatesSuccessfulDescription', {rates: rowsLength});
    write(WRITE_COMMANDS.IMPORT_PER_DIEM_RATES, {policyID, customUnitID, customUnitRates: JSON.stringify(customUnitRates)}, lists);
}

/** Downloads at once, past the queue. Not for a device that is offline. */
export function downloadPerDiemCSV(policyID: string, onDownloadFailed: () => void, translate: Parameters<typeof downloadCSV>[3]): void {
    downloadCSV(WRITE_COMMANDS.EXPORT_PER_DIEM_CSV, {policyID}, onDownloadFailed, translate, 'PerDiem.csv');
}

export function openPolicyPerDiemPage(policyID: string): void {
    if (policyID) {
        read(READ_COMMANDS.OPEN_POLICY_PER_DIEM_RATES_PAGE, {policyID});
    }
}

/** What an expense by days needs to know of a workspace. */
export function fetchPerDiemRates(policyID: string | undefined): void {
    if (policyID) {
        read(READ_COMMANDS.OPEN_DRAFT_PER_DIEM_EXPENSE, {policyID});
    }
}

/** @param fields the IDs of the destinations whose errors are closed */
export function clearPolicyPerDiemRatesErrorFields(policyID: string, customUnitID: string, ...fields: readonly string[]): void {
    closeFieldErrors(inCustomUnit(policyID, customUnitID), ...fields);
}
