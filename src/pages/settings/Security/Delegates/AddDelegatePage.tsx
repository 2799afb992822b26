import {useState} from 'react';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {SelectionList, UserListItem} from '@/components/kit/lists/SelectionList';
import {usePersonalDetails} from '@/hooks/account/usePersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {getPhoneLogin, validateNumber} from '@/libs/text/LoginUtils';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';

/** Asks who is to act for the person: somebody they know, or anybody by their login. */
export function AddDelegatePage() {
    const {translate, formatPhoneNumber, localeCompare} = useLocalize();
    const people = usePersonalDetails();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);
    const [searchText, setSearchText] = useState('');

    const excluded = new Set([...(account?.delegatedAccess?.delegates ?? []).map(({email}) => email), account?.primaryLogin ?? '', ...CONST.LEDGERRA_EMAILS]);
    const search = searchText.trim().toLowerCase();
    const known = Object.values(people ?? {})
        .flatMap((person) => (person?.login && !excluded.has(person.login) ? [{...person, login: person.login}] : []))
        .map(({accountID, login, displayName, avatar}) => ({
            keyForList: login,
            login,
            accountID,
            text: displayName || formatPhoneNumber(login),
            alternateText: formatPhoneNumber(login),
            icons: [{source: getAvatar({avatarSource: avatar, accountID}), type: CONST.ICON_TYPE_AVATAR, name: login, id: accountID}],
        }))
        .filter(({text, login}) => text.toLowerCase().includes(search) || login.includes(search))
        .sort((left, right) => localeCompare(left.text, right.text));

    const typedLogin = Str.isValidEmail(search) ? search : validateNumber(getPhoneLogin(search, countryCode));
    const isNew = !!typedLogin && !excluded.has(typedLogin) && !known.some(({login}) => login === typedLogin);
    const newPerson = {
        keyForList: typedLogin,
        login: typedLogin,
        text: formatPhoneNumber(typedLogin),
        icons: [{source: LedgerraIcons.FallbackAvatar, type: CONST.ICON_TYPE_AVATAR, name: typedLogin}],
    };
    const rows = isNew ? [newPerson, ...known] : known;

    return (
        <ScreenWrapper testID="AddDelegatePage" shouldEnableMaxHeight>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={translate('delegate.addCopilot')} />
                <SelectionList
                    data={rows}
                    ListItem={UserListItem}
                    textInputOptions={{
                        label: translate('loginForm.emailOrPhone'),
                        value: searchText,
                        onChangeText: setSearchText,
                        headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
                    }}
                    shouldSingleExecuteRowSelect
                    onSelectRow={({login}) => Navigation.navigate(ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(login ?? ''))}
                />
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
