import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'メンバーを招待',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: '招待しました：',
    removed: '削除しました：',
    to: '・ルーム：',
    from: '・ルーム：',
};
