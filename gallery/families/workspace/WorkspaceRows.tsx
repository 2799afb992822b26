import {type ReactNode, useEffect} from 'react';
import {View} from 'react-native';
import {BillingBanner} from '@/components/account/BillingBanner';
import {Button} from '@/components/kit/buttons/Button';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {WorkspacesListRow} from '@/pages/workspace/list/WorkspacesListRow';
import {LedgerraIcons} from '@/styles';
import {MAYA} from '../../../tests/builders/people';
import type {Family} from '../../types';

const nothing = () => {};

function WithOwner({children}: {children: ReactNode}) {
    useEffect(() => void Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[MAYA.accountID]: MAYA}), []);
    return <View style={{gap: 8}}>{children}</View>;
}

const ROW = {
    policyID: 'A',
    title: 'Larkspur Studio',
    ownerAccountID: MAYA.accountID,
    workspaceType: 'team',
    menuItems: [{text: 'Go to workspace', onSelected: nothing}],
    onPress: nothing,
};
const OTHER = {...ROW, policyID: 'B', workspaceType: 'corporate'};

const drawRows = (layoutWidth: 'narrow' | 'wide') => () => (
    <WithOwner>
        <WorkspacesListRow {...ROW} layoutWidth={layoutWidth} isDefault />
        <WorkspacesListRow {...OTHER} layoutWidth={layoutWidth} title="A festival with a name that is much too long for one line" brickRoadIndicator="error" />
        <WorkspacesListRow {...OTHER} layoutWidth={layoutWidth} title="Asked to join" isJoinRequestPending disabled menuItems={[]} />
        <WorkspacesListRow {...OTHER} layoutWidth={layoutWidth} title="On its way out" isDeleted disabled />
    </WithOwner>
);

export const workspaceRows: Family = {
    name: 'WorkspaceRows',
    examples: [
        {name: 'Cards', render: drawRows('narrow')},
        {name: 'Lines of the table', isWide: true, render: drawRows('wide')},
        {
            name: 'Banner',
            render: () => (
                <BillingBanner
                    icon={LedgerraIcons.Building}
                    title="Enhanced security"
                    subtitle="Your members sign in once."
                    brickRoadIndicator="info"
                    rightComponent={<Button success text="Enable" onPress={nothing} />}
                />
            ),
        },
    ],
};
