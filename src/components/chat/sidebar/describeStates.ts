import {CONST} from '@/CONST';
import type {LHNOptionData} from '@/libs/model/SidebarUtils';
import type {translateLocal} from '@/libs/text/Localize';
import {describeDot} from '@/libs/ui/describeDot';

/** In words, what the eye reads from a row's weight, colours and signs. Empty for a row without any. */
export function describeStates(option: LHNOptionData, translate: typeof translateLocal): string {
    const states = [
        option.status?.text,
        option.isBold && translate('sidebarScreen.row.unread'),
        option.brickRoadIndicator && translate(describeDot(option.brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR)),
        option.hasDraftComment && translate('sidebarScreen.row.hasDraft'),
        option.isPinned && translate('sidebarScreen.row.pinned'),
        option.pendingAction && translate('sidebarScreen.row.waiting'),
    ].filter(Boolean);
    return states.length > 0 ? `(${states.join(', ')})` : '';
}
