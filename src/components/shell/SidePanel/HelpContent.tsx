/*
 * Fills the help panel with a title, an intro and tips for the given topic, followed by buttons
 * for a chat and for the documentation. The texts are looked up by keys built from the topic, so a
 * new topic needs a title, an intro and each tip in the translations. Opening the chat may first
 * have to close the panel and wait for it to leave the history, which is why that handler is
 * asynchronous.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSidePanel} from '@/hooks/overlays/useSidePanel';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {openExternalLink} from '@/libs/actions/Link';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {HelpTopic} from './helpTopic';
import {waitUntilOutOfHistory} from './useSidePanelHistory';

/**
 * Each name is both the React key of a tip and the last part of its translation key, as in
 * helpPanel.inbox.first.
 */
const TIPS = ['first', 'second', 'third'] as const;

export function HelpContent({topic}: {topic: HelpTopic}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The chat button stays away until this ID is known, so the handler below gets a real string.
    const [dovettaReportID] = useKorundWithSnapshot(KORUNDKEYS.DOVETTA_REPORT_ID);
    const {isExtraLargeScreenWidth} = useResponsiveLayout();
    const {closeSidePanel} = useSidePanel();

    // Three cases: with the chat already open, the panel closes and nothing is navigated to. From
    // another page on an extra large screen, the chat opens and the panel stays. From another page
    // on a smaller screen, the panel closes, the history is waited for, and then the chat opens.
    const openChat = async (reportID: string) => {
        const route = ROUTES.REPORT_WITH_ID.getRoute(reportID);
        // Read before the panel closes, and used for both decisions below so that they agree.
        const isOpen = Navigation.isActiveRoute(route);
        // Beside the chat there is room for the panel. Elsewhere it covers what was asked for.
        if (isOpen || !isExtraLargeScreenWidth) {
            closeSidePanel();
            // On the web this waits until the navigation state has dropped the panel; on a phone
            // it resolves at once. Navigating earlier would tie the new page to the panel's entry.
            await waitUntilOutOfHistory();
        }
        if (!isOpen) {
            Navigation.navigate(route);
        }
    };

    return (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap5]}>
            <View style={styles.gap2}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadline}>
                    {translate(`helpPanel.${topic}.title`)}
                </Text>
                <Text style={styles.textSupporting}>{translate(`helpPanel.${topic}.intro`)}</Text>
            </View>
            {TIPS.map((tip) => (
                <Text key={tip}>{translate(`helpPanel.${topic}.${tip}`)}</Text>
            ))}
            <View style={styles.gap3}>
                {!!dovettaReportID && <Button large text={translate('helpPanel.chatWithDovetta')} onPress={() => openChat(dovettaReportID)} />}
                <Button large text={translate('helpPanel.exploreDocs')} onPress={() => openExternalLink(CONST.NEWHELP_URL)} />
            </View>
        </ScrollView>
    );
}
