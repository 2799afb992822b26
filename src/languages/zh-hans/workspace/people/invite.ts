import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: '邀请成员',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: '邀请了',
    removed: '移除了',
    to: '加入',
    from: '·',
};
