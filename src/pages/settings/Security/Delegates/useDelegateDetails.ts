/*
 * Gives back a function that looks up a person by exact login and returns the text and avatar
 * fields of a menu row. Without a match it uses the formatted login and a fallback avatar.
 */
import {CONST} from '@/CONST';
import {usePersonalDetails} from '@/hooks/account/usePersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {LedgerraIcons} from '@/styles';

/** How a person is shown in the lists of copilots, by their login. */
export function useDelegateDetails() {
    const {formatPhoneNumber} = useLocalize();
    const people = usePersonalDetails();

    return (email: string) => {
        const person = Object.values(people ?? {}).find((details) => details?.login === email);
        const login = formatPhoneNumber(email);
        // A display name equal to the email counts as none, or the login would stand there twice.
        const hasName = !!person?.displayName && person.displayName !== email;
        return {
            title: hasName ? person.displayName : login,
            description: hasName ? login : '',
            icon: person ? getAvatar({avatarSource: person.avatar, accountID: person.accountID}) : LedgerraIcons.FallbackAvatar,
            iconType: CONST.ICON_TYPE_AVATAR,
            avatarID: person?.accountID ?? CONST.DEFAULT_NUMBER_ID,
        };
    };
}
