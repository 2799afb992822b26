import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateChatPriorityMode} from '@/libs/actions/User';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';

export function PriorityModePage() {
    const {translate} = useLocalize();
    const [currentMode = CONST.PRIORITY_MODE.DEFAULT] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIORITY_MODE);
    return (
        <SelectionScreen
            testID="PriorityModePage"
            title={translate('priorityModePage.priorityMode')}
            text={translate('priorityModePage.explainerText')}
            choices={Object.values(CONST.PRIORITY_MODE).map((mode) => ({
                value: mode,
                label: translate(`priorityModePage.priorityModes.${mode}.label`),
                description: translate(`priorityModePage.priorityModes.${mode}.description`),
            }))}
            value={currentMode}
            onChoose={(mode) => {
                // This leads back by itself
                updateChatPriorityMode(mode);
                return false;
            }}
        />
    );
}
