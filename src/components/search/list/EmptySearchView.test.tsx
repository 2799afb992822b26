import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import type {Policy} from '@/types';
import {aWorkspace, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {EmptySearchView} from './EmptySearchView';

const WORKSPACE = aWorkspace({type: CONST.POLICY.TYPE.TEAM, isPolicyExpenseChatEnabled: true});

test.each<[query: string, workspaces: Policy[], buttons: string[]]>([
    ['type:expense', [], ['Create expense']],
    ['type:expense-report', [], ['Create expense']],
    ['type:expense-report', [WORKSPACE], ['Create report']],
    ['type:expense-report title:Lisbon', [WORKSPACE], []],
])('when "%s" finds nothing, it offers what can be made', async (query, workspaces, buttons) => {
    await startTestApp();
    await signInWith({workspaces});
    await renderInApp(<EmptySearchView queryJSON={readSearchQuery(query)} />);
    expect(screen.queryAllByRole('button').map(({textContent}) => textContent)).toEqual(buttons);
});
