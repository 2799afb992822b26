import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';

/** New expenses go to this workspace unless they are told otherwise. */
export function setDefaultWorkspace(policyID: string): void {
    const name = KORUNDKEYS.NVP_ACTIVE_POLICY_ID;
    const optimisticData = [setUpdate(name, policyID)];
    // As JSON, or an ID of digits alone would be read as a number.
    write(WRITE_COMMANDS.SET_NAME_VALUE_PAIR, {name, value: JSON.stringify(policyID)}, {optimisticData, failureData: buildFailureUpdates(optimisticData)});
}
