import {CONST} from '@/CONST';
import {setReimbursementAccountOptionPressed} from '@/libs/actions/BankAccounts';
import {REIMBURSEMENT_ACCOUNT_ROUTE_NAMES} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';

type ReimbursementAccountVerifyAccountPageProps = {route: {params: {policyID: string; backTo?: string}}};

/** For people who want to connect a bank. What they have pressed goes on once their account is confirmed. */
export function ReimbursementAccountVerifyAccountPage({route}: ReimbursementAccountVerifyAccountPageProps) {
    const {policyID, backTo} = route.params;
    const close = () => {
        setReimbursementAccountOptionPressed(CONST.BANK_ACCOUNT.SETUP_TYPE.NONE);
        Navigation.goBack(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, '', backTo, CONST.BANK_ACCOUNT.STEP.COUNTRY), {compareParams: false});
    };
    return (
        <VerifyAccountPageBase
            // The page that waits below has this address.
            navigateBackTo={ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.NEW, backTo)}
            handleClose={close}
        />
    );
}
