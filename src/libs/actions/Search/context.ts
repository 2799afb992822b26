import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Whether the shown search was made from within something, and not chosen from the menu. */
export function setSearchContext(isContextual: boolean): void {
    Korund.set(KORUNDKEYS.SEARCH_CONTEXT, isContextual);
}
