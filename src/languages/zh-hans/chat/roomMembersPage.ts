/*
 * Supplies the Simplified Chinese texts for viewing, inviting and removing room members. Contact
 * addresses are taken from CONST.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: '未找到成员。',
    useInviteButton: '要邀请新成员加入聊天，请使用上方的邀请按钮。',
    notAuthorized: `您无权访问此页面。如果您正尝试加入此聊天室，请让聊天室成员将您加入。还有其他问题？请联系 ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `此房间似乎已被归档。如有问题，请联系 ${CONST.EMAIL.DOVETTA}。`,
    // Only the form for one person uses the name; the other speaks of the selected members without
    // a number.
    removeMembersPrompt: ({memberName}) => ({
        one: `您确定要将 ${memberName} 从此房间中移除吗？`,
        other: '您确定要将选中的成员从此聊天室中移除吗？',
    }),
    inviteMembers: '邀请成员',
    alreadyMember: ({login, name}) => `${login} 已是 ${name} 的成员`,
    chooseSomebody: '请选择要邀请的人。',
    selectMembers: '选择成员',
    error: {
        genericAdd: '添加此房间成员时出现问题',
    },
};
