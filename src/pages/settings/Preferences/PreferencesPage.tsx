import {CONST} from '@/CONST';
import {Section} from '@/components/kit/layout/Section';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {usePersonalPolicy} from '@/hooks/workspace/usePersonalPolicy';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {LOCALE_TO_LANGUAGE_STRING} from '@/languages';
import {inWorkspace} from '@/libs/actions/settings';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {NotificationsSection} from './NotificationsSection';
import {getThemeTextKey} from './themes';

const PICTURES = ['Puzzle'] as const;

/** How the app looks and which language it speaks. */
export function PreferencesPage() {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {Puzzle} = useMemoizedLazyIllustrations(PICTURES);
    const [theme] = useKorundWithSnapshot(KORUNDKEYS.PREFERRED_THEME);
    const personal = usePolicy(usePersonalPolicy()?.id);
    const [priorityMode] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIORITY_MODE);
    return (
        <SettingsPageFrame testID="PreferencesPage" title={translate('common.preferences')} icon={Puzzle}>
            <Section
                isCentralPane
                subtitleMuted
                illustration={LottieAnimations.PreferencesDJ}
                title={translate('preferencesPage.appSection')}
                subtitle={translate('preferencesPage.appSectionSubtitle')}
            >
                <MenuItemWithTopDescription
                    shouldShowRightIcon
                    description={translate('priorityModePage.priorityMode')}
                    title={translate(`priorityModePage.priorityModes.${priorityMode === CONST.PRIORITY_MODE.GSD ? 'gsd' : 'default'}.label`)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_PRIORITY_MODE)}
                />
                <MenuItemWithTopDescription
                    shouldShowRightIcon
                    description={translate('languagePage.language')}
                    title={preferredLocale && LOCALE_TO_LANGUAGE_STRING[preferredLocale]}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_LANGUAGE)}
                />
                {!!personal && (
                    <SettingRow
                        {...readMarks(personal, inWorkspace(personal.id))('outputCurrency')}
                        description={translate('billingCurrency.paymentCurrency')}
                        title={personal.outputCurrency}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                        route={ROUTES.SETTINGS_PAYMENT_CURRENCY}
                    />
                )}
                <MenuItemWithTopDescription
                    shouldShowRightIcon
                    description={translate('preferencesPage.theme')}
                    title={translate(getThemeTextKey(theme))}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_THEME)}
                />
            </Section>
            <NotificationsSection />
        </SettingsPageFrame>
    );
}
