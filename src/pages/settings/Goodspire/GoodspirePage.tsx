/*
 * Presents the charity in an illustrated section with two menu rows, one for people who know a
 * teacher and one for teachers themselves. A press on either row navigates to its own route.
 */
import {Section} from '@/components/kit/layout/Section';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';

/**
 * Constant, so the illustration hook gets the same array on each render.
 */
const PICTURES = ['BookWithHeart'] as const;

/** The charity, and how one can help it. */
export function GoodspirePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {BookWithHeart} = useMemoizedLazyIllustrations(PICTURES);
    // The map takes route out of the entry and turns it into an onPress handler, so the menu items
    // get no route property. Another row needs just a unique key, a title and a route; the arrow
    // and the navigation are added here.
    const rows = [
        {key: 'know', title: translate('classmendPage.iKnowATeacher'), route: ROUTES.I_KNOW_A_TEACHER},
        {key: 'am', title: translate('classmendPage.iAmATeacher'), route: ROUTES.I_AM_A_TEACHER},
    ].map(({route, ...row}) => ({...row, shouldShowRightIcon: true, onPress: () => Navigation.navigate(route)}));
    return (
        <SettingsPageFrame testID="GoodspirePage" title={translate('sidebarScreen.goodspire')} icon={BookWithHeart}>
            <Section
                isCentralPane
                subtitleMuted
                illustration={LottieAnimations.Goodspire}
                title={translate('goodspire.title')}
                subtitle={translate('goodspire.subtitle')}
            >
                <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItemTopDescription} shouldUseSingleExecution />
            </Section>
        </SettingsPageFrame>
    );
}
