import {CONST} from '@/CONST';
import type {Account, Delegate, Session} from '@/types';

// Parts of the account and session records, for components that need no more of them.

export const isActingAsDelegateSelector = (account: Account | undefined): boolean => !!account?.delegatedAccess?.delegate;
/** The person acts for somebody else and may do no more than submit. */
export const isDelegateOnlySubmitterSelector = (account: Account | undefined): boolean => {
    const {delegate, delegates = []} = account?.delegatedAccess ?? {};
    return delegates.some(({email, role}) => email === delegate && role === CONST.DELEGATE_ROLE.SUBMITTER);
};
export const isUserValidatedSelector = (account: Account | undefined): boolean | undefined => account?.validated;
export const primaryLoginSelector = (account: Account | undefined): string | undefined => account?.primaryLogin;
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const delegatesSelector = (account: Account | undefined): Delegate[] | undefined => account?.delegatedAccess?.delegates;

export const emailSelector = (session: Session | undefined): string | undefined => session?.email;
export const accountIDSelector = (session: Session | undefined): number | undefined => session?.accountID;
