import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: '成员出差期间按目的地每天获得的津贴。',
    amount: '金额',
    currencyOfDestination: '该目的地的所有津贴标准都使用此货币。',
    defaultCategory: '默认类别',
    deletePrompt: () => ({one: '您确定要删除此津贴标准吗？', other: '您确定要删除所选津贴标准吗？'}),
    deleteRates: () => ({one: '删除津贴标准', other: '删除津贴标准'}),
    destination: '目的地',
    empty: '还没有每日津贴标准',
    emptySubtitle: '导入包含贵公司目的地和金额的电子表格。',
    findRate: '查找目的地',
    nameOfDestination: '该目的地的所有津贴标准都会使用新名称。',
    subrate: '津贴标准',
};
