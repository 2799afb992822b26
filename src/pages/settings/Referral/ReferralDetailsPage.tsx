import {View} from 'react-native';
import {CONST} from '@/CONST';
import {addTrailingForwardSlash} from '@/common/url';
import {Text} from '@/components/kit/basics/Text';
import {IllustratedHeaderPageLayout} from '@/components/kit/layout/HeaderPageLayout';
import {ContextMenuItem} from '@/components/kit/menus/ContextMenuItem';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {openExternalLink} from '@/libs/actions/Link';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {Clipboard} from '@/platform/clipboard';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {LedgerraIcons, LottieAnimations} from '@/styles';

const ICONS = ['NewWindow', 'QuestionMark'] as const;
const {CONTENT_TYPES, LEARN_MORE_LINK} = CONST.REFERRAL_PROGRAM;

/** How to bring somebody along, told by what one was about to do. */
export function ReferralDetailsPage({route: {params}}: {route: ScreenRoute<typeof SCREENS.REFERRAL_DETAILS.ROOT>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {environmentURL} = useEnvironment();
    const {accountID, login} = useCurrentUserPersonalDetails();
    const {isExecuting, singleExecution} = useSingleExecution();
    // The address may name any type
    const type = Object.values(CONTENT_TYPES).find((known) => known === params?.contentType) ?? CONTENT_TYPES.REFER_FRIEND;
    const link = `${addTrailingForwardSlash(environmentURL)}${ROUTES.PROFILE.getRoute(accountID, undefined, login)}`;
    return (
        <IllustratedHeaderPageLayout
            testID="ReferralDetailsPage"
            title={translate('referralProgram.title')}
            illustration={LottieAnimations.Hands}
            shouldShowBackButton
            onBackButtonPress={() => Navigation.goBack(params?.backTo)}
        >
            <View style={[styles.ph5, styles.pv5]}>
                <Text>{translate(`referralProgram.texts.${type}`)}</Text>
            </View>
            <View role={CONST.ROLE.MENU} aria-label={translate('referralProgram.title')}>
                <ContextMenuItem
                    isAnonymousAction
                    wrapperStyle={styles.ph5}
                    icon={LedgerraIcons.Copy}
                    text={translate('referralProgram.copyLink')}
                    successIcon={LedgerraIcons.Checkmark}
                    successText={translate('common.copied')}
                    onPress={() => Clipboard.setString(link)}
                />
                <MenuItem
                    role={CONST.ROLE.MENUITEM}
                    icon={icons.QuestionMark}
                    title={translate('common.learnMore')}
                    iconRight={icons.NewWindow}
                    shouldShowRightIcon
                    disabled={isExecuting}
                    onPress={singleExecution(() => openExternalLink(LEARN_MORE_LINK))}
                />
            </View>
        </IllustratedHeaderPageLayout>
    );
}
