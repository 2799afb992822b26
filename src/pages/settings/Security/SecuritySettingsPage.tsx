/*
 * Shows the security menu of the account in one section and the copilots in another below it. The
 * rows come ready-made from useSecurityRows, and this page only lays them out. Opening the page
 * also triggers one store action, whose result is not awaited here.
 */
import {useEffect} from 'react';
import {Section} from '@/components/kit/layout/Section';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openSecuritySettingsPage} from '@/libs/actions/Delegate';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {LottieAnimations} from '@/styles';
import {CopilotSection} from './Delegates/CopilotSection';
import {useSecurityRows} from './useSecurityRows';

/**
 * Stands outside the component so that each render hands the hook the same array.
 */
const ILLUSTRATIONS = ['LockClosed'] as const;

/** How the account is protected, and who else may use it. */
export function SecuritySettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {LockClosed} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const rows = useSecurityRows();

    // The empty list runs this on mounting and not on each render. The arrow passes on what the
    // action returns, and React would take a function there as the cleanup.
    useEffect(() => openSecuritySettingsPage(), []);

    return (
        <SettingsPageFrame testID="SecuritySettingsPage" title={translate('initialSettingsPage.security')} icon={LockClosed}>
            <Section
                isCentralPane
                subtitleMuted
                illustration={LottieAnimations.Safe}
                title={translate('securityPage.title')}
                subtitle={translate('securityPage.subtitle')}
            >
                <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItemTopDescription} shouldUseSingleExecution />
            </Section>
            <CopilotSection />
        </SettingsPageFrame>
    );
}
