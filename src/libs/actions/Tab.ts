import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';

/** The navigator with this ID opens with the tab. */
export function setSelectedTab(id: string, tabName: string): void {
    Korund.merge(memberKey(KORUNDKEYS.COLLECTION.SELECTED_TAB, id), tabName);
}
