import {CONST} from '@/CONST';
import type {LHNOptionData} from '@/libs/model/SidebarUtils';
import type {translateLocal} from '@/libs/text/Localize';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

/** A row as one sentence for screen readers: what the eye reads from weight, colour and signs is said in words. */
export function describeOption(option: LHNOptionData, translate: typeof translateLocal): string {
    const states = [
        option.isBold && translate('sidebarScreen.row.unread'),
        option.brickRoadIndicator === ERROR && translate('sidebarScreen.row.hasError'),
        option.brickRoadIndicator === INFO && translate('sidebarScreen.row.requiresAttention'),
        option.hasDraftComment && translate('sidebarScreen.row.hasDraft'),
        option.isPinned && translate('sidebarScreen.row.pinned'),
        option.pendingAction && translate('sidebarScreen.row.waiting'),
    ];
    const title = [option.text, option.status?.text, ...states].filter(Boolean).join(', ');
    return option.alternateText ? `${title}. ${option.alternateText}` : title;
}
