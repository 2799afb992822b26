import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: '成员因公驾车时按里程获得的报销金额。',
    findRate: '查找费率',
    empty: '还没有距离费率',
    addRate: '添加费率',
    enableRate: '启用费率',
    enableRates: (_selection) => '启用费率',
    disableRates: (_selection) => '禁用费率',
    deleteRates: (_selection) => '删除费率',
    deletePrompt: (_selection) => '未提交和已提交的报表中使用所选费率的费用将不符合规定，直到有人选择其他费率。',
    oneRateNeeded: '必须保留一个费率',
    oneRateNeededPrompt: '里程按已启用的费率计算。要停用此费率，请先启用或添加其他费率。',
    nameExists: '已存在同名费率',
    unit: '单位',
    ratesKept: {
        title: '请检查您的距离费率',
        prompt: ({price}) => `费率的数字没有变：您现在支付 ${price}。`,
        show: '查看费率',
        later: '稍后',
    },
    defaultCategory: '默认类别',
    trackTax: '跟踪税费',
    trackTaxSubtitle: '为每个费率设置可退税的部分。',
    taxReclaimableOn: '可退税部分',
    taxReclaimableOnDescription: '仅对费率的这一部分退税。',
};
