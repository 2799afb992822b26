import type {CommandParameters} from '@/COMMANDS';
import {Korund} from '@/korund';
import {makeRequestWithSideEffects, type UnqueuedCommand, waitForWrites} from '@/libs/network/API';
import {watchSession} from '@/libs/network/sessionGuard';
import {noteWayBack} from '@/libs/network/writing/wayBack';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {ApiResponse, KorundData} from '@/types';

/** Sends something that must not lie on the disk while it waits. What cannot be sent counts as refused, so the button is for people who are online. */
export async function sendUnqueued<Name extends UnqueuedCommand>(
    command: Name,
    parameters: NoInfer<CommandParameters[Name]>,
    lists: KorundData = {},
): Promise<void> {
    const isSameSession = watchSession();
    const {jsonCode} = await makeRequestWithSideEffects<UnqueuedCommand>(command, parameters, lists).catch((): ApiResponse => ({}));
    if (jsonCode === undefined && lists.failureData && isSameSession()) {
        Korund.update(lists.failureData);
    }
}

/** Sends something past the queue that builds on earlier steps, which may still lie in it. The page waits from the beginning. */
export async function sendUnqueuedAfterWrites<Name extends UnqueuedCommand>(
    command: Name,
    parameters: NoInfer<CommandParameters[Name]>,
    lists: UpdateLists,
): Promise<void> {
    const isSameSession = watchSession();
    const {optimisticData = [], ...outcomeData} = noteWayBack(lists);
    Korund.update(optimisticData);
    await waitForWrites(command);
    if (isSameSession()) {
        await sendUnqueued(command, parameters, outcomeData);
    }
}
