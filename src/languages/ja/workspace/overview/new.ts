import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);
export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: '新しいワークスペース',
    addDomain: 'ドメインを追加',
    getTheLedgerraCardAndMore: 'Ledgerra Card などを入手',
    confirmWorkspace: 'ワークスペースを確認',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('私のグループワークスペース', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`${userName} のワークスペース`, workspaceNumber),
};
