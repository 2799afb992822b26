import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AvatarButtonWithIcon} from '@/components/kit/files/AvatarWithImagePicker';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {inPersonalDetails, inPrivatePersonalDetails} from '@/libs/actions/settings';
import {clearAvatarErrors, openPersonalDetails} from '@/libs/actions/User/profile';
import {getCurrentAddress} from '@/libs/model/PersonalDetailsUtils';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {getLoginListBrickRoadIndicator} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';
import {formatAddress} from '@/libs/text/addresses';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {ROUTES} from '@/ROUTES';
import {PrivateRow} from './PrivateRow';

const PICTURES = ['Portrait'] as const;
const ICONS = ['Pencil', 'QrCode'] as const;

/** Who one is: to everybody, and to nobody else. */
export function ProfilePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {Portrait} = useMemoizedLazyIllustrations(PICTURES);
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const details = useCurrentUserPersonalDetails();
    const [privateDetails] = useKorund(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const [isLoadingApp = true] = useKorund(KORUNDKEYS.IS_LOADING_APP);
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [vacationDelegate] = useKorund(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    const {accountID, avatar, displayName = '', email = '', login = email, pronouns = '', status, timezone = CONST.DEFAULT_TIME_ZONE} = details;

    useEffect(() => openPersonalDetails(), []);

    const marks = readMarks(details, inPersonalDetails(accountID));
    const privateMarks = readMarks(privateDetails, inPrivatePersonalDetails());
    const avatarMarks = marks('avatar');
    const address = getCurrentAddress(privateDetails);
    const pronounsKey = `pronouns.${pronouns.replace(CONST.PRONOUNS.PREFIX, '')}`;
    if (!details.login && isLoadingApp) {
        return <LoadingPage title={translate('common.profile')} onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS)} />;
    }
    const row = {wrapperStyle: styles.sectionMenuItemTopDescription};
    return (
        <SettingsPageFrame testID="ProfilePage" title={translate('common.profile')} icon={Portrait}>
            <Section isCentralPane subtitleMuted title={translate('profilePage.public')} subtitle={translate('profilePage.publicSubtitle')}>
                <View style={[styles.pt5, styles.pb3, styles.alignItemsStart]}>
                    <AvatarButtonWithIcon
                        text={translate('avatarWithImagePicker.editImage')}
                        source={getAvatar({avatarSource: avatar, accountID, accountEmail: login})}
                        avatarID={accountID}
                        size={CONST.AVATAR_SIZE.X_LARGE}
                        editIcon={icons.Pencil}
                        pendingAction={avatarMarks.pendingAction}
                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_AVATAR)}
                    />
                    <ErrorMessageRow errors={avatarMarks.errors} onDismiss={() => clearAvatarErrors(accountID)} errorRowStyles={styles.pt3} />
                </View>
                <SettingRow
                    {...row}
                    {...marks('displayName')}
                    description={translate('profilePage.displayName')}
                    title={formatPhoneNumber(displayName)}
                    route={ROUTES.SETTINGS_DISPLAY_NAME}
                />
                <SettingRow
                    {...row}
                    description={translate('contacts.contactMethods')}
                    title={formatPhoneNumber(login)}
                    brickRoadIndicator={getLoginListBrickRoadIndicator(loginList, email)}
                    route={ROUTES.SETTINGS_CONTACT_METHODS.getRoute()}
                />
                <SettingRow
                    {...row}
                    {...marks('status')}
                    description={translate('statusPage.status')}
                    title={status ? `${status.emojiCode ?? ''} ${status.text ?? ''}`.trim() : ''}
                    {...(vacationDelegate?.errors && {brickRoadIndicator: CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR})}
                    route={ROUTES.SETTINGS_STATUS}
                />
                <SettingRow
                    {...row}
                    {...marks('pronouns')}
                    description={translate('profilePage.pronouns')}
                    title={isPlainTranslationKey(pronounsKey) ? translate(pronounsKey) : pronouns}
                    route={ROUTES.SETTINGS_PRONOUNS}
                />
                <SettingRow
                    {...row}
                    {...marks('timezone')}
                    description={translate('timezonePage.timezone')}
                    title={timezone.selected}
                    route={ROUTES.SETTINGS_TIMEZONE}
                />
                <MenuItem
                    title={translate('qrCodes.shareCode')}
                    icon={icons.QrCode}
                    shouldShowRightIcon
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_SHARE_CODE)}
                />
            </Section>
            <Section isCentralPane subtitleMuted title={translate('profilePage.private')} subtitle={translate('profilePage.privateSubtitle')}>
                <PrivateRow
                    {...privateMarks('legalFirstName', 'legalLastName')}
                    description={translate('profilePage.legalName')}
                    title={`${privateDetails?.legalFirstName ?? ''} ${privateDetails?.legalLastName ?? ''}`.trim()}
                    route={ROUTES.SETTINGS_LEGAL_NAME}
                />
                <PrivateRow
                    {...privateMarks('dob')}
                    description={translate('privatePersonalDetails.dateOfBirth')}
                    title={privateDetails?.dob && formatWithUTCTimeZone(privateDetails.dob, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT)}
                    route={ROUTES.SETTINGS_DATE_OF_BIRTH}
                />
                <PrivateRow
                    {...privateMarks('phoneNumber')}
                    description={translate('common.phoneNumber')}
                    title={formatPhoneNumber(privateDetails?.phoneNumber ?? '')}
                    route={ROUTES.SETTINGS_PHONE_NUMBER}
                />
                <PrivateRow
                    {...privateMarks('addresses')}
                    description={translate('privatePersonalDetails.address')}
                    title={address && formatAddress(address, translate)}
                    route={ROUTES.SETTINGS_ADDRESS}
                />
            </Section>
        </SettingsPageFrame>
    );
}
