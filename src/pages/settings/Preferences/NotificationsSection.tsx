import {Section} from '@/components/kit/layout/Section';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {inAccount} from '@/libs/actions/settings';
import {togglePlatformMute, updateNewsletterSubscription} from '@/libs/actions/User/profile';
import {readMarks} from '@/pages/frames/readMarks';
import {getPlatform} from '@/platform/appInfo';

/** By which ways the app makes itself heard. */
export function NotificationsSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [mutedPlatforms] = useKorundWithSnapshot(KORUNDKEYS.NVP_MUTED_PLATFORMS);
    const platform = getPlatform();
    const marks = readMarks(account, inAccount());
    return (
        <Section isCentralPane title={translate('preferencesPage.notifications')}>
            <ToggleSettingOptionRow
                {...marks('isSubscribedToNewsletter')}
                title={translate('preferencesPage.newsletter')}
                isActive={!!account?.isSubscribedToNewsletter}
                onToggle={updateNewsletterSubscription}
                wrapperStyle={styles.pt5}
            />
            <ToggleSettingOptionRow
                {...marks('mutedPlatforms')}
                title={translate('preferencesPage.muteSounds')}
                isActive={!!mutedPlatforms?.[platform]}
                onToggle={() => togglePlatformMute(platform, mutedPlatforms)}
            />
        </Section>
    );
}
