import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getPersonalDetail} from '@/libs/records/people';
import {Tooltip} from './Tooltip';

export type UserDetailsTooltipProps = {
    accountID?: number;
    /** Who acted for that person. */
    delegateAccountID?: number;
    /** The picture that the tooltip explains. That of a workspace is named by the workspace. */
    icon?: {type?: string; name?: string};
    /** For somebody of whom nothing is stored. */
    fallbackUserDetails?: {displayName?: string; login?: string};
    shouldRender?: boolean;
    children: ReactNode;
};

/** Says who stands behind a name or a picture. */
export function UserDetailsTooltip({accountID, delegateAccountID, icon, fallbackUserDetails, shouldRender = true, children}: UserDetailsTooltipProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const person = useComputed(() => getPersonalDetail(accountID), [accountID]) ?? fallbackUserDetails;
    const delegate = useComputed(() => getPersonalDetail(delegateAccountID)?.displayName, [delegateAccountID]);

    const login = person?.login ? formatPhoneNumber(person.login) : '';
    const name = person?.displayName || login;
    const personLines = delegate ? [delegate, translate('delegate.onBehalfOfMessage', name)] : [name, login];
    const lines = icon?.type === CONST.ICON_TYPE_WORKSPACE ? [icon.name] : personLines;

    return (
        <Tooltip text={[...new Set(lines)].filter(Boolean).join('\n')} shouldRender={shouldRender}>
            {children}
        </Tooltip>
    );
}
