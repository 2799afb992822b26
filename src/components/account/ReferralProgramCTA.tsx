/*
 * Shows a banner with two separate press areas: the text opens the referral page, and the cross
 * puts the banner away. Whether it is drawn at all comes from `useDismissedReferralBanners`, which
 * is asked for one `referralContentType`. The same type goes into the route, so the page that
 * opens belongs to the banner that was pressed.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useDismissedReferralBanners} from '@/hooks/account/useDismissedReferralBanners';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';

/** Asks to tell others about the app, until it is closed. */
export function ReferralProgramCTA({referralContentType}: {referralContentType: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isDismissed, setAsDismissed} = useDismissedReferralBanners({referralContentType});
    // Has to stay below the hooks: React needs the same hooks in the same order on every render,
    // and `isDismissed` can change while the banner is mounted.
    if (isDismissed) {
        return null;
    }
    // The two pressables are siblings and not nested, so closing the banner does not also
    // navigate. The active route is read at the moment of the press and not while drawing, so it
    // is the route the person is on when leaving.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.borderRadiusComponentNormal, styles.highlightBG, styles.pl4, styles.pr2]}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('referralProgram.title')}
                onPress={() => Navigation.navigate(ROUTES.REFERRAL_DETAILS_MODAL.getRoute(referralContentType, Navigation.getActiveRoute()))}
                style={[styles.flex1, styles.pv3]}
            >
                <RenderHTML html={translate('onboarding.referralBanner')} />
            </PressableWithoutFeedback>
            <Tooltip text={translate('common.close')}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.close')}
                    // The field above keeps the keyboard.
                    onMouseDown={(event) => event.preventDefault()}
                    onPress={setAsDismissed}
                    style={styles.headerIconButton}
                >
                    <Icon src={LedgerraIcons.Close} fill={theme.icon} small />
                </PressableWithoutFeedback>
            </Tooltip>
        </View>
    );
}
