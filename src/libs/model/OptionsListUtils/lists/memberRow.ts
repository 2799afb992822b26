/*
 * Reduces a member to the fields of a selectable row, with fallbacks for what is missing.
 */
import {CONST} from '@/CONST';
import type {OptionData} from '@/types';

export type MemberForList = ReturnType<typeof formatMemberForList>;

/** A person as a row that can be chosen. */
export function formatMemberForList(member: OptionData) {
    const {accountID, icons, pendingAction, reportID} = member;
    // Empty texts fall through to the next choice as missing ones do. An explicit keyForList wins
    // over the account ID, which is turned into text.
    return {
        text: member.text || member.displayName || '',
        alternateText: member.alternateText || member.login || '',
        keyForList: member.keyForList || String(accountID ?? CONST.DEFAULT_NUMBER_ID),
        isSelected: member.isSelected ?? false,
        isDisabled: member.isDisabled ?? false,
        accountID,
        login: member.login ?? '',
        icons,
        pendingAction,
        reportID,
    };
}
