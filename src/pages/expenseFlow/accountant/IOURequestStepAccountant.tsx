import {CONST} from '@/CONST';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {chooseWorkspaceForTrackedExpense, setMoneyRequestAccountant} from '@/libs/actions/IOU';
import type {Option} from '@/libs/model/OptionsListUtils';
import {softKeyboard} from '@/platform/softKeyboard';
import {type StepProps, StepScreen, withStep} from '../frame';

const {SHARE} = CONST.IOU.ACTION;

/** With whom a tracked expense is shared: somebody who is known, or any address. */
function AccountantStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {transactionID, reportID} = step;

    const choose = ({accountID, login}: Option) => {
        if (login) {
            setMoneyRequestAccountant(transactionID, {accountID: accountID ?? undefined, login});
            softKeyboard.dismiss();
            chooseWorkspaceForTrackedExpense(transactionID, reportID, SHARE);
        }
    };
    const {listProps} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        includeRecentReports: false,
        excludeLogins: CONST.LEDGERRA_EMAILS_OBJECT,
        onSingleSelect: choose,
    });

    return (
        <StepScreen
            step={step}
            headerTitle={translate('trackedExpense.whoIsYourAccountant')}
            shouldShowNotFoundPage={step.action !== SHARE}
            testID="IOURequestStepAccountant"
        >
            <SelectionListWithSections {...listProps} ListItem={UserListItem} />
        </StepScreen>
    );
}

export const IOURequestStepAccountant = withStep(AccountantStep);
