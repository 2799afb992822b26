/*
 * Hands the account verification page the address of the confirmation step as its way back,
 * rebuilt from this route's own four parameters.
 */
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';
import type {StepRouteProps} from '../frame';

export function MoneyRequestStepConfirmationVerifyAccountPage({route}: StepRouteProps) {
    const {action, iouType, transactionID, reportID} = route.params;
    return <VerifyAccountPageBase navigateBackTo={ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID)} />;
}
