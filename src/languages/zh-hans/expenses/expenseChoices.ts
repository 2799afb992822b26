/*
 * Texts for choosing a category, tag or workspace, including what to do when there are none.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: '工作区管理员可以添加。',
    defaultWorkspace: '选择您的默认工作区',
    noCategories: '没有可选择的类别',
    noTags: '没有可选择的标签',
    noWorkspaces: '没有可选择的工作区',
    noWorkspacesSubtitle: '类别由工作区提供。请创建一个工作区，或请他人邀请您加入。',
    taxAmount: '税额',
};
