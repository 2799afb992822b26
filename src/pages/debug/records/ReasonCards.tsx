/*
 * Shows three cards for a report: whether it is visible in the inbox list, and whether it has a
 * green or a red dot. explainRow supplies the reasons, and a card reads true when it has one.
 * Where a report action is behind a dot, the card also has a button that opens it.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {explainRow} from '../DebugUtils/reasons';

/** Why the inbox has a row for the report, and why the row has its dot. */
export function ReasonCards({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {visible, green, red} = useComputed(() => explainRow(reportID), [reportID]);
    // Visibility comes as a bare reason with no action, unlike the dots. Both dots may be absent,
    // and then their cards read false and show neither reason nor button.
    const cards = [
        {title: translate('debug.visibleInLHN'), reason: visible, action: undefined},
        {title: translate('debug.GBR'), reason: green?.reason, action: green?.reportAction},
        {title: translate('debug.RBR'), reason: red?.reason, action: red?.reportAction},
    ];
    // The action behind a dot may carry the ID of another report, so its own reportID is preferred
    // for the route, and the report of this card is the fallback.
    return (
        <>
            {cards.map(({title, reason, action}) => (
                <View key={title} style={[styles.sectionCard, styles.p5, styles.gap3]}>
                    <View style={[styles.flexRow, styles.justifyContentBetween, styles.gap3]}>
                        <Text style={styles.textHeadline}>{title}</Text>
                        <Text>{translate(reason ? 'debug.true' : 'debug.false')}</Text>
                    </View>
                    {!!reason && <Text style={styles.textSupporting}>{translate(reason)}</Text>}
                    {!!action && (
                        <Button
                            text={translate('common.view')}
                            onPress={() => Navigation.navigate(ROUTES.DEBUG_REPORT_ACTION.getRoute(action.reportID ?? reportID, action.reportActionID))}
                        />
                    )}
                </View>
            ))}
        </>
    );
}
