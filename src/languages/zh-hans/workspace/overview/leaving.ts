import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} 及其设置将对所有成员删除。其聊天和报表会保留，但只能阅读。`,
    refused: ({name}) => `${name} 未删除`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `离开 ${name}`,
};
