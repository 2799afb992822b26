import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inCustomUnit, inCustomUnitRate, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {convertDistanceRates, getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import type {ApiRequest, CompanyAddress, FileObject, Policy} from '@/types';

const EDITOR_ERROR = 'workspace.editor.genericFailureMessage';

/** The creation of a workspace that is still on this device. One that has been tried may have reached the server, which would take no notice. */
export function findUntriedCreation(waiting: readonly ApiRequest[], policyID: string): number {
    return waiting.findIndex(({command, data, isRollback}) => command === WRITE_COMMANDS.CREATE_WORKSPACE && data?.policyID === policyID && !isRollback);
}

function buildRateUpdates(policy: Policy, currency: string): UpdateLists {
    const unit = getDistanceRateCustomUnit(policy);
    if (!unit) {
        return joinUpdateLists();
    }
    // A rate that goes would come back with nothing but its currency.
    const staying = Object.entries(unit.rates).filter(([, {pendingAction}]) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
    const place = inCustomUnit(policy.id, unit.customUnitID);
    return joinUpdateLists(
        ...staying.map(([rateID]) => buildFieldUpdates(inCustomUnitRate(policy.id, unit.customUnitID, rateID), {currency})),
        // The answer says what they come to in the end, as another admin may have switched the feature meanwhile.
        takenBack(place(convertDistanceRates(policy, {...unit, rates: Object.fromEntries(staying)}, currency))),
    );
}

/** Renames a workspace, or changes its currency and with it that of its distance rates. One that waits to be made is made under the new name. */
export function updateGeneralSettings(policyID: string, name: string, newCurrency?: string): void {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const currency = newCurrency || policy.outputCurrency || CONST.CURRENCY.USD;
    const parameters = {policyID, workspaceName: name, currency};
    const isRenamed = name !== policy.name;
    const isConverted = currency !== policy.outputCurrency;
    const place = inWorkspace(policyID);
    const waiting = PersistedRequests.getAll();
    const index = findUntriedCreation(waiting, policyID);
    const creation = waiting[index];
    // A change of the currency that waits behind the creation carries the name of its time.
    const isFollowed = waiting.some(({command, data}) => command === WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS && data?.policyID === policyID);
    if (creation && isRenamed && !isConverted && !isFollowed) {
        const request = {...creation, data: {...creation.data, policyName: name}};
        const checkAndFixConflictingRequest = () => ({conflictAction: {type: 'replace', index, request} as const});
        write(WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS, parameters, {optimisticData: place({name})}, {checkAndFixConflictingRequest});
        return;
    }
    const lists = joinUpdateLists(
        buildFieldUpdates(place, {...(isRenamed && {name}), ...(isConverted && {outputCurrency: currency})}, {error: EDITOR_ERROR}),
        isConverted ? buildRateUpdates(policy, currency) : undefined,
        // One row says it for both.
        isRenamed && isConverted ? {failureData: place({}, {errorFields: {outputCurrency: null}})} : undefined,
    );
    write(WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS, parameters, lists);
}

/** Gives a workspace a picture. It is on the device until the server says where it has it. */
export function updateWorkspaceAvatar(policyID: string, file: FileObject): void {
    const place = inWorkspace(policyID);
    const lists = buildFieldUpdates(place, {avatarURL: file.uri, originalFileName: file.name}, {marks: ['avatarURL']});
    write(WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR, {policyID, file}, {...lists, successData: place({}, {pendingFields: {avatarURL: null}})});
}

export function deleteWorkspaceAvatar(policyID: string): void {
    write(
        WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR,
        {policyID},
        buildFieldUpdates(
            inWorkspace(policyID),
            {avatarURL: '', originalFileName: null},
            {marks: ['avatarURL'], error: 'avatarWithImagePicker.deleteWorkspaceError'},
        ),
    );
}

/** @param newDescription in markdown, as typed */
export function updateWorkspaceDescription(policyID: string, newDescription: string, currentDescription: string): void {
    if (newDescription === currentDescription) {
        return;
    }
    const description = getParsedComment(newDescription);
    write(WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION, {policyID, description}, buildFieldUpdates(inWorkspace(policyID), {description}, {error: EDITOR_ERROR}));
}

export function updateAddress(policyID: string, address: CompanyAddress): void {
    write(
        WRITE_COMMANDS.UPDATE_POLICY_ADDRESS,
        {
            policyID,
            'data[addressStreet]': address.addressStreet,
            'data[city]': address.city,
            'data[country]': address.country,
            'data[state]': address.state,
            'data[zipCode]': address.zipCode,
        },
        buildFieldUpdates(inWorkspace(policyID), {address}),
    );
}
