import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateChatPriorityMode} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';

export function PriorityModePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [currentMode = CONST.PRIORITY_MODE.DEFAULT] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIORITY_MODE);
    const rows = Object.values(CONST.PRIORITY_MODE).map((mode) => ({
        value: mode,
        keyForList: mode,
        text: translate(`priorityModePage.priorityModes.${mode}.label`),
        alternateText: translate(`priorityModePage.priorityModes.${mode}.description`),
        isSelected: mode === currentMode,
    }));
    return (
        <ScreenWrapper testID="PriorityModePage">
            <HeaderWithBackButton title={translate('priorityModePage.priorityMode')} />
            <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{translate('priorityModePage.explainerText')}</Text>
            <SelectionList
                data={rows}
                ListItem={RadioListItem}
                initiallyFocusedItemKey={currentMode}
                shouldSingleExecuteRowSelect
                onSelectRow={({value}) => (value === currentMode ? Navigation.goBack() : updateChatPriorityMode(value))}
            />
        </ScreenWrapper>
    );
}
