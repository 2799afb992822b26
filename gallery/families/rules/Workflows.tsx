import {View} from 'react-native';
import {ApprovalWorkflowCard} from '@/pages/workspace/workflows/approvals/ApprovalWorkflowCard';
import type {Family} from '../../types';

const toPerson = (displayName: string) => ({email: displayName, displayName});
const nothing = () => {};

export const workflows: Family = {
    name: 'Workflows',
    examples: [
        {
            name: 'approval workflows',
            render: () => (
                <View style={{gap: 12}}>
                    <ApprovalWorkflowCard workflow={{isDefault: true, members: [], approvers: [toPerson('Ada Novak')]}} isOnly={false} onOpen={nothing} />
                    <ApprovalWorkflowCard
                        workflow={{
                            isDefault: false,
                            members: ['Maya Lind', 'Tom Reyes', 'Ben Okafor', 'Ines Duarte', 'Jo Park'].map(toPerson),
                            approvers: ['Somebody with a name that is much too long for a single line of a phone', 'Ada Novak'].map(toPerson),
                            pendingAction: 'update',
                        }}
                        isOnly={false}
                        onOpen={nothing}
                    />
                </View>
            ),
        },
    ],
};
