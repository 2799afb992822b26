import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {generateAccountID} from '@/libs/model/UserUtils/facts/hashText';
import {getSession} from '@/libs/records/SessionUtils';
import {getPhoneLogin, validateNumber} from '@/libs/text/LoginUtils';
import type {LoginList, OptionData} from '@/types';

type WithLogin = ReadonlyArray<Pick<OptionData, 'login'>>;

type ContactToInvite = {
    searchValue?: string;
    optionsToExclude?: WithLogin;
    selectedOptions?: WithLogin;
    firstName?: string;
    lastName?: string;
    email?: string;
    phone?: string;
    /** Without one the row shows the fallback picture. */
    avatar?: string;
    countryCode?: number;
    loginList?: LoginList;
};

export const isInvitableEmail = (address: string) => Str.isValidEmail(address) && !Str.isDomainEmail(address) && !Str.isSMSLogin(address);

/** The row for somebody in the phone's address book. None for the user, for who is in the list already, and for who can't be reached. */
export function getUserToInviteContactOption({
    searchValue = '',
    optionsToExclude = [],
    selectedOptions = [],
    firstName = '',
    lastName = '',
    email = '',
    phone = '',
    avatar = '',
    countryCode = CONST.DEFAULT_COUNTRY_CODE,
    loginList = {},
}: ContactToInvite): OptionData | null {
    const address = email || searchValue;
    // What stands in the field for a mail address is not always one. The number may still reach the person.
    const login = isInvitableEmail(address) ? address : validateNumber(getPhoneLogin(Str.removeSMSDomain(phone || searchValue), countryCode));
    const takenLogins = [getSession()?.email, ...Object.keys(loginList), ...[...selectedOptions, ...optionsToExclude].map((option) => option.login)];
    if (!address || !login || takenLogins.some((taken) => taken?.toLowerCase() === login.toLowerCase())) {
        return null;
    }

    const accountID = generateAccountID(login);
    const displayName = [firstName, lastName].filter(Boolean).join(' ') || address;
    const item = {accountID, avatar, firstName, lastName, displayName, login, pronouns: '', phoneNumber: phone, validated: true};
    return {
        item,
        text: displayName,
        displayName,
        firstName,
        lastName,
        alternateText: login === displayName ? undefined : login,
        brickRoadIndicator: null,
        icons: [{source: avatar, type: CONST.ICON_TYPE_AVATAR, name: login, id: accountID}],
        tooltipText: null,
        participantsList: [item],
        accountID,
        login,
        reportID: '',
        phoneNumber: phone,
        keyForList: String(accountID),
        lastMessageText: '',
        hasDraftComment: false,
        isBold: true,
        isOptimisticAccount: true,
    };
}
