import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {convertDistanceRates} from '@/libs/model/PolicyUtils/facts/customUnitEdits';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {Policy} from '@/types';
import {refreshBalanceOf} from '../../records/banks/invoicePayments';
import {findOwnWorkspace} from '../../records/people/ownWorkspace';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {type Call, command} from '../command';
import {anyText, currency, file, html, id, text, type Upload} from '../parameters';
import {Refusal} from '../Refusal';
import {workspaceSetting} from '../settings';

/** Everybody may see the picture of a workspace. */
export function keepPicture(call: Call, picture: Upload | undefined): {avatarURL?: string; originalFileName?: string} {
    return picture ? {avatarURL: `/${call.files.save(picture, call.accountID, 'everybody')}`, originalFileName: picture.name} : {};
}

/** Distances are paid in the workspace's currency, and an open account pays in its own. */
function convert(policy: Policy, next: string) {
    if (policy.achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN) {
        throw Refusal.notAllowed('The workspace pays from an account in its present currency.');
    }
    const unit = getDistanceRateCustomUnit(policy);
    return {outputCurrency: next, ...(unit && {customUnits: {[unit.customUnitID]: convertDistanceRates(policy, unit, next)}})};
}

export const profileCommands = [
    command({
        name: WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        parameters: {policyID: id, workspaceName: text, currency},
        run: ({accountID, records, store, now}, {policyID, workspaceName: name, currency: next}) => {
            const ownKey = findOwnWorkspace(store, accountID, policyID);
            if (ownKey) {
                records.mergeOwn(ownKey, {outputCurrency: next});
                return;
            }
            const policy = records.policyToManage(policyID);
            changeWorkspace(records, policyID, {name, ...(next !== policy.outputCurrency && convert(policy, next))}, now);
            refreshBalanceOf(records, policyID);
        },
    }),
    workspaceSetting(WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION, {description: html}, (sent) => sent),
    workspaceSetting(WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR, {}, () => ({avatarURL: '', originalFileName: null})),
    workspaceSetting(
        WRITE_COMMANDS.UPDATE_POLICY_ADDRESS,
        {'data[addressStreet]': anyText, 'data[city]': anyText, 'data[country]': anyText, 'data[state]': anyText, 'data[zipCode]': anyText},
        (sent) => ({
            address: {
                addressStreet: sent['data[addressStreet]'],
                city: sent['data[city]'],
                country: sent['data[country]'],
                state: sent['data[state]'],
                zipCode: sent['data[zipCode]'],
            },
        }),
    ),

    command({
        name: WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR,
        parameters: {policyID: id, file},
        run: (call, {policyID, file: picture}) => {
            call.records.policyToManage(policyID);
            call.records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), keepPicture(call, picture));
        },
    }),
];
