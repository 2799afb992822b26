import {NotFoundPage} from '@/pages/NotFoundPage';
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';

/** A wallet is only for an account whose address is confirmed. */
export function VerifyAccountPage() {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SETTINGS_WALLET} navigateForwardTo={ROUTES.SETTINGS_ENABLE_PAYMENTS} />;
}

export function NewBankAccountVerifyAccountPage({route}: {route: {params?: {backTo?: string}}}) {
    return (
        <VerifyAccountPageBase
            navigateBackTo={route.params?.backTo ?? ROUTES.SETTINGS_WALLET}
            navigateForwardTo={ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute()}
        />
    );
}

export function CountrySelectionVerifyAccountPage() {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute()} navigateForwardTo={ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT} />;
}

/** Debit cards can't be added to a wallet any more. */
export function DebitCardPage() {
    return <NotFoundPage />;
}
