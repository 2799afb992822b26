/*
 * Offers category and tag as ways to group a report's layout, and saves the choice. The stored
 * setting feeds both the marked choice and the saving, so the list follows the store without any
 * local state.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getReportLayoutGroupBy, setReportLayoutGroupBy} from '@/libs/actions/ReportLayout';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';

const {CATEGORY, TAG} = CONST.REPORT_LAYOUT.GROUP_BY;

export function ReportLayoutPage() {
    const {translate} = useLocalize();
    // May be undefined until a setting is stored; getReportLayoutGroupBy turns it into the value
    // to mark, while the action gets it unresolved, as the former value.
    const [stored] = useKorund(KORUNDKEYS.NVP_REPORT_LAYOUT_GROUP_BY);
    return (
        <SelectionScreen
            testID="ReportLayoutPage"
            title={translate('reportLayout.reportLayout')}
            text={translate('reportLayout.groupByLabel')}
            choices={[
                {value: CATEGORY, label: translate('reportLayout.groupBy.category')},
                {value: TAG, label: translate('reportLayout.groupBy.tag')},
            ]}
            value={getReportLayoutGroupBy(stored)}
            onChoose={(groupBy) => setReportLayoutGroupBy(groupBy, stored)}
        />
    );
}
