/*
 * Gathers what a page needs to show and change the members of a report: the rows, the user's
 * rights, the addresses that fit the report's kind, and a removal that asks first. Rows and rights
 * are computed from the records, while `openRoomMembersPage` is called from an effect. A removal
 * goes from the dialog to `removeFromRoom`, and its outcome is handed back to the caller.
 */
import {useEffect} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {openRoomMembersPage, removeFromRoom} from '@/libs/actions/Report';
import {canInviteToChat, canRemoveChatMembers, isRootGroupChat} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';
import {getMembersKind, MEMBER_ROUTES} from './memberKinds';
import {getParticipants, type MemberRow} from './memberRows';

/** The members of a report, and what the user may do about them. */
export function useMembers(report: Report) {
    const {formatPhoneNumber, localeCompare, translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {reportID} = report;
    const kind = getMembersKind(report);
    const members = useComputed(() => getParticipants(report, {formatPhoneNumber, localeCompare}), [report, formatPhoneNumber, localeCompare]);
    // Changing roles takes the right to remove members and also a root group chat, so a room never
    // offers it.
    const rights = useComputed(() => {
        const canRemove = canRemoveChatMembers(report);
        return {canInvite: canInviteToChat(report), canRemove, canChangeRoles: canRemove && isRootGroupChat(report)};
    }, [report]);

    // Depends on the ID and not on the report, so a change to the report's other fields doesn't
    // make the call again.
    useEffect(() => openRoomMembersPage(reportID), [reportID]);

    /** Tells whether the user has agreed. */
    const askAndRemove = async (rows: readonly MemberRow[]) => {
        // Only the first row's name is passed on, along with the count. With no rows the name is
        // empty.
        const names = {count: rows.length, memberName: rows[0]?.text ?? ''};
        const {action} = await showConfirmModal({
            title: translate('workspace.people.removeMembersTitle', {count: rows.length}),
            prompt: translate(kind === 'room' ? 'roomMembersPage.removeMembersPrompt' : 'workspace.people.removeMembersPrompt', names),
            confirmText: translate('common.remove'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Any outcome except a confirmation counts as a refusal, and nothing is removed.
        if (action !== ModalActions.CONFIRM) {
            return false;
        }
        removeFromRoom(
            reportID,
            rows.map(({accountID}) => accountID),
        );
        return true;
    };

    return {kind, routes: MEMBER_ROUTES[kind], members, ...rights, askAndRemove};
}
