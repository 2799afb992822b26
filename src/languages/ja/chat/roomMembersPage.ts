/*
 * Supplies the Japanese texts for inviting and removing room members, with the support address
 * taken from the shared constants.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'メンバーが見つかりません。',
    useInviteButton: '新しいメンバーをチャットに招待するには、上の招待ボタンを使用してください。',
    notAuthorized: `このページを開けません。ルームに参加するには、メンバーに招待を依頼してください。その他のご用件は、${CONST.EMAIL.DOVETTA} までご連絡ください。`,
    roomArchived: `このルームはアーカイブされています。ご質問は、${CONST.EMAIL.DOVETTA} までお問い合わせください。`,
    // The single form names the member; the other form speaks of the selected members and needs no
    // name.
    removeMembersPrompt: ({memberName}) => ({
        one: `${memberName}さんをルームから削除してもよろしいですか？`,
        other: '選択したメンバーをルームから削除してもよろしいですか？',
    }),
    inviteMembers: 'メンバーを招待',
    // login is the person, name the room.
    alreadyMember: ({login, name}) => `${login} さんはすでに ${name} のメンバーです`,
    chooseSomebody: '招待する人を選択してください。',
    selectMembers: 'メンバーを選択',
    error: {
        genericAdd: 'このルームメンバーの追加中に問題が発生しました',
    },
};
