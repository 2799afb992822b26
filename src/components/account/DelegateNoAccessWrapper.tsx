/*
 * Shows its children, or a page saying that access is denied if the account matches one of the
 * given variants. Each variant is a key into a table of checks on the account record, so a new
 * variant needs an entry there. The account is read through a hook, and a change to it opens or
 * closes the page while it is in view.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {AccountUtils} from '@/libs/model/AccountUtils';
import {Navigation} from '@/libs/Navigation';
import type {Account} from '@/types';

const VARIANTS = {
    [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]: (account: Account | undefined) => !!account?.delegatedAccess?.delegate,
    [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.SUBMITTER]: (account: Account | undefined) => AccountUtils.isDelegateOnlySubmitter(account),
};

type DelegateNoAccessWrapperProps = {
    children: ReactNode | (() => ReactNode);
    /** The page is closed to everybody to whom one of these applies. */
    accessDeniedVariants?: ReadonlyArray<keyof typeof VARIANTS>;
    shouldForceFullScreen?: boolean;
    onBackButtonPress?: () => void;
};

/** A page that is closed to those who act for somebody else. */
export function DelegateNoAccessWrapper({children, accessDeniedVariants = [], shouldForceFullScreen, onBackButtonPress}: DelegateNoAccessWrapperProps) {
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // One match is enough to close the page. With the default empty list nothing matches, and it
    // is open to everyone.
    if (!accessDeniedVariants.some((variant) => VARIANTS[variant](account))) {
        // Children given as a function are called only here, so their content isn't even built for
        // somebody who is kept out.
        return typeof children === 'function' ? children() : children;
    }
    // Used when the caller has no back action of its own: a narrow layout dismisses the whole
    // modal, a wide one goes back a single step.
    const leave = () => (shouldUseNarrowLayout ? Navigation.dismissModal() : Navigation.goBack());
    return (
        <FullPageNotFoundView
            shouldShow
            shouldForceFullScreen={shouldForceFullScreen}
            titleKey="delegate.notAllowed"
            subtitleKey="delegate.noAccessMessage"
            shouldShowLink={false}
            onBackButtonPress={onBackButtonPress ?? leave}
        />
    );
}
