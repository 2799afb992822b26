/*
 * Presents travel as a list of two benefits under a picture, with two buttons in the footer. It
 * keeps no state: the workspace ID comes in as a prop and is handed to the booking button, while
 * the demo button opens an outside link.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FeatureList} from '@/components/kit/layout/FeatureList';
import {BookTravelButton} from '@/components/travel';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openExternalLink} from '@/libs/actions/Link';

/**
 * The list stands outside the component, so the hook gets the same array on each render. As const
 * keeps the names literal instead of widening them to string.
 */
const PICTURES = ['PendingTravel', 'PiggyBank', 'TripsEmptyStateScene'] as const;

/** What travel is good for, and the way to book. */
export function ManageTrips({policyID}: {policyID: string | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {PendingTravel, PiggyBank, TripsEmptyStateScene} = useMemoizedLazyIllustrations(PICTURES);
    // policyID may be undefined and is passed on as it is, so BookTravelButton has to cope with a
    // missing workspace.
    return (
        <FeatureList
            illustration={TripsEmptyStateScene}
            title={translate('searchPage.travel.title')}
            subtitle={translate('travel.manageTrips.subtitle')}
            titleStyles={styles.textHeadlineH1}
            menuItems={[
                {icon: PiggyBank, translationKey: 'searchPage.travel.saveMoney'},
                {icon: PendingTravel, translationKey: 'searchPage.travel.alerts'},
            ]}
            footer={
                <View style={[styles.gap3, styles.mt2]}>
                    <BookTravelButton text={translate('travel.manageTrips.bookTrip')} activePolicyID={policyID} />
                    <Button large text={translate('travel.manageTrips.bookDemo')} onPress={() => openExternalLink(CONST.BOOK_TRAVEL_DEMO_URL)} />
                </View>
            }
        />
    );
}
