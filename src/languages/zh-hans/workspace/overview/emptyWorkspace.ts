/*
 * Gives the Chinese wording for having no workspace yet, with reasons to create one, and for one
 * that isn't found.
 */
import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: '您没有任何工作区',
    subtitle: '跟踪收据、报销费用、管理差旅、发送发票等。',
    createAWorkspaceCTA: '开始使用',
    features: {
        trackAndCollect: '跟踪和收集收据',
        reimbursements: '为员工报销',
        companyCards: '管理公司卡',
    },
    notFound: '未找到工作区',
    description: '房间是多人讨论和协作的好地方。要开始协作，请创建或加入工作区',
};
