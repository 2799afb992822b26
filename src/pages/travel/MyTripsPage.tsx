/*
 * Puts the travel introduction on a screen of its own, with a header and a scrolling body. The
 * workspace ID from the route goes both to the guard around the screen and to ManageTrips inside
 * it.
 */
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {AccessOrNotFoundWrapper} from '@/pages/guards';
import type {SCREENS} from '@/SCREENS';
import {ManageTrips} from './ManageTrips';

export function MyTripsPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.MY_TRIPS>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID} = route.params;
    // The guard encloses the header too, so it decides about the whole screen. The header stands
    // outside the scroll view and stays in place while the content moves.
    return (
        <AccessOrNotFoundWrapper policyID={policyID}>
            <ScreenWrapper testID="MyTripsPage" shouldEnableMaxHeight shouldShowOfflineIndicatorInWideScreen>
                <HeaderWithBackButton title={translate('travel.header')} onBackButtonPress={() => Navigation.goBack()} />
                <ScrollView contentContainerStyle={[styles.ph5, styles.pb5]}>
                    <ManageTrips policyID={policyID} />
                </ScrollView>
            </ScreenWrapper>
        </AccessOrNotFoundWrapper>
    );
}
