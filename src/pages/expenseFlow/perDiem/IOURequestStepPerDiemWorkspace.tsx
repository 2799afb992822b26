/*
 * Picks the workspace for a per diem expense and opens the destination step on that workspace's
 * chat. WorkspaceStep serves as a page of its own and as the content of PerDiemTab when there is a
 * choice to make. Otherwise the tab shows the destination step directly.
 */
import {useState} from 'react';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {UserListItem} from '@/components/kit/lists/SelectionList';
import {OptionPicker} from '@/components/workspace/OptionPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useWorkspaceList} from '@/hooks/workspace/useWorkspaceList';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {type StepProps, StepScreen, withStep} from '../frame';
import {DestinationStep} from './IOURequestStepDestination';
import {canClaimPerDiem, enterWorkspace, getPerDiemWorkspaces} from './perDiemDraft';

function WorkspaceStep({step}: StepProps) {
    const {translate} = useLocalize();
    const [searchValue, setSearchValue] = useState('');
    const workspaces = useWorkspaceList({additionalFilter: canClaimPerDiem});

    const choose = ({policyID}: {policyID: string}) => {
        const policy = getPolicy(policyID);
        const chat = policy && enterWorkspace(step, policy);
        // If the policy cannot be found or entering it gives no chat, the page stays open, since
        // the route needs the chat's report ID.
        if (chat) {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_DESTINATION.getRoute(step.action, step.iouType, step.transactionID, chat.reportID));
        }
    };

    // The search narrows the rows by their text, while optionCount stays the number of all
    // workspaces offered.
    return (
        <StepScreen step={step} headerTitle={translate('iou.chooseWorkspace')} shouldShowNotFoundPage={step.isEditing} testID="IOURequestStepPerDiemWorkspace">
            <OptionPicker
                sections={[{title: '', data: tokenizedSearch(workspaces, searchValue, ({text}) => [text])}]}
                optionCount={workspaces.length}
                searchValue={searchValue}
                onSearch={setSearchValue}
                onSubmit={choose}
                RowComponent={UserListItem}
            />
        </StepScreen>
    );
}

export const IOURequestStepPerDiemWorkspace = withStep(WorkspaceStep);

/** Asks for the workspace only where neither the chat nor the lack of a choice has answered that. */
export const PerDiemTab = withStep(function PerDiemTab({step}: StepProps) {
    const workspaces = useComputed(getPerDiemWorkspaces, []);
    // A report already settles the workspace, so it is checked before the number of workspaces.
    if (step.report) {
        return <DestinationStep step={step} />;
    }
    // Two workspaces or more need a choice. A single one is handed on as explicitPolicy; with none
    // that is undefined, and the destination step falls back to the policy of the step.
    return workspaces.length > 1 ? <WorkspaceStep step={step} /> : <DestinationStep step={step} explicitPolicy={workspaces[0]} />;
});
