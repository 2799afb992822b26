/*
 * Shares the signed-in person's details through context, by picking their entry from the list of
 * all personal details. The account ID and email come from the session, not from that entry.
 */
import {type ReactNode, useMemo} from 'react';
import {CONST} from '@/CONST';
import {type CurrentUserPersonalDetails, CurrentUserPersonalDetailsContext, DEFAULT_CURRENT_USER_DETAILS} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useSession} from '@/hooks/account/useSession';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PersonalDetailsList} from '@/types';

/** Lies inside `KorundListItemProvider`, whose session it reads. */
export function CurrentUserPersonalDetailsProvider({children}: {children: ReactNode}) {
    const session = useSession();
    const accountID = session?.accountID ?? CONST.DEFAULT_NUMBER_ID;
    const email = session?.email;
    const options = useMemo(
        () => ({
            // The session's values stand last and so override the entry's. If the list has no
            // entry, the spread adds nothing and these two remain.
            selector: (list: PersonalDetailsList | undefined): CurrentUserPersonalDetails => ({...list?.[accountID], accountID, email}),
        }),
        [accountID, email],
    );
    // The default steps in only where the hook gives undefined.
    const [details = DEFAULT_CURRENT_USER_DETAILS] = useKorundWithSnapshot(KORUNDKEYS.PERSONAL_DETAILS_LIST, options);
    return <CurrentUserPersonalDetailsContext value={details}>{children}</CurrentUserPersonalDetailsContext>;
}
