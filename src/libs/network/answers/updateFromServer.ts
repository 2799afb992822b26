import {Korund, type KorundUpdate} from '@/korund';
import {getNetworkHandlers} from '../handlers';
import {forgetTold} from '../writing/wayBack';
import {handToWindows} from './windowAnswers';

/** Brings what the server says into the store. In the same write, what the person would lose by it finds another place. */
export function updateFromServer(updates: KorundUpdate[]): Promise<void> {
    return Korund.update([...forgetTold(updates), ...handToWindows(updates), ...(getNetworkHandlers().keepWordsOfLostChats?.(updates) ?? [])]);
}
