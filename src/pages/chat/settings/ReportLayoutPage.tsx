import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {SelectionList, SingleSelectListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getReportLayoutGroupBy, setReportLayoutGroupBy} from '@/libs/actions/ReportLayout';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '../PanelPage';

const {CATEGORY, TAG} = CONST.REPORT_LAYOUT.GROUP_BY;

export function ReportLayoutPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [stored] = useKorund(KORUNDKEYS.NVP_REPORT_LAYOUT_GROUP_BY);
    const current = getReportLayoutGroupBy(stored);
    const rows = [
        {value: CATEGORY, text: translate('reportLayout.groupBy.category')},
        {value: TAG, text: translate('reportLayout.groupBy.tag')},
    ].map((row) => ({...row, keyForList: row.value, isSelected: row.value === current}));
    return (
        <PanelPage testID="ReportLayoutPage" title={translate('reportLayout.reportLayout')}>
            <Text style={[styles.textLabelSupporting, styles.ph5, styles.mb2]}>{translate('reportLayout.groupByLabel')}</Text>
            <SelectionList
                data={rows}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={current}
                shouldHighlightSelectedItem={false}
                shouldSingleExecuteRowSelect
                onSelectRow={({value}) => {
                    if (value !== current) {
                        setReportLayoutGroupBy(value, stored);
                    }
                    Navigation.goBack();
                }}
            />
        </PanelPage>
    );
}
