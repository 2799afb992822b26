import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {openExternalLink} from '@/libs/actions/Link';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {HelpTopic} from './helpTopic';

const TIPS = ['first', 'second', 'third'] as const;

export function HelpContent({topic}: {topic: HelpTopic}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [dovettaReportID] = useKorundWithSnapshot(KORUNDKEYS.DOVETTA_REPORT_ID);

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
                {!!dovettaReportID && (
                    <Button
                        large
                        text={translate('helpPanel.chatWithDovetta')}
                        onPress={() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(dovettaReportID))}
                    />
                )}
                <Button large text={translate('helpPanel.exploreDocs')} onPress={() => openExternalLink(CONST.NEWHELP_URL)} />
            </View>
        </ScrollView>
    );
}
