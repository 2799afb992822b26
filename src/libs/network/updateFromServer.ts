import {Korund, type KorundUpdate} from '@/korund';
import {getNetworkHandlers} from './handlers';

/** Brings what the server says into the store. In the same write, what the person would lose by it finds another place. */
export function updateFromServer(updates: KorundUpdate[]): Promise<void> {
    return Korund.update([...updates, ...(getNetworkHandlers().keepWordsOfLostChats?.(updates) ?? [])]);
}
