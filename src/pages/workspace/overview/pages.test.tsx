import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceNamePage, WorkspaceOverviewDescriptionPage, WorkspaceOverviewPage} from '.';

testPages({records: () => ({workspaces: [aWorkspace()]}), read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))}, [
    ['the name opens', WorkspaceOverviewPage, ['button Name Studio'], [], /overview\/name$/],
    [
        'a deleted workspace is left for the list',
        WorkspaceOverviewPage,
        ['button More', 'menuitem Delete', 'button Delete'],
        ['DeleteWorkspace'],
        /^back to workspaces$/,
    ],
    [
        'a new name',
        WorkspaceNamePage,
        ['textbox Name = Atelier', 'button Save'],
        [['UpdateWorkspaceGeneralSettings', {workspaceName: 'Atelier'}]],
        /^back to .*overview$/,
        {name: 'Atelier'},
    ],
    ['no name', WorkspaceNamePage, ['textbox Name =  ', 'button Save'], [], '', {name: 'Studio'}],
    [
        'a description',
        WorkspaceOverviewDescriptionPage,
        ['textbox Description = We *build*', 'button Save'],
        [['UpdateWorkspaceDescription', {description: 'We <strong>build</strong>'}]],
        /^back to .*overview$/,
    ],
]);
