import type {CommandParameters} from '@/COMMANDS';
import {Korund, type KorundUpdate} from '@/korund';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {watchSession} from '@/libs/network/sessionGuard';
import type {ApiResponse} from '@/types';

type AskedAtOnce = 'ActivatePhysicalLedgerraCard' | 'RevealLedgerraCardDetails' | 'SetPersonalDetailsAndRevealLedgerraCard';
type Lists = Partial<Record<'failureData' | 'finallyData' | 'optimisticData' | 'successData', KorundUpdate[]>>;

/** Asks for numbers and codes of a card, which lie in no queue. Whoever gets no answer at all has been refused: the record is empty then. */
export async function askAtOnce<Name extends AskedAtOnce>(command: Name, parameters: NoInfer<CommandParameters[Name]>, lists: Lists): Promise<ApiResponse> {
    const isSameSession = watchSession();
    const answer = await makeRequestWithSideEffects<AskedAtOnce>(command, parameters, lists).catch((): ApiResponse => ({}));
    if (answer.jsonCode === undefined && isSameSession()) {
        Korund.update([...(lists.failureData ?? []), ...(lists.finallyData ?? [])]);
    }
    return isSameSession() ? answer : {};
}
