import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: '新建工作区',
    addDomain: '添加域名',
    getTheLedgerraCardAndMore: '获取 Ledgerra 卡及更多',
    confirmWorkspace: '确认工作区',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('我的群组工作区', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`${userName} 的工作区`, workspaceNumber),
};
