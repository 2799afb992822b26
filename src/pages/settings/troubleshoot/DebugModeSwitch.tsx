import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setIsDebugModeEnabled} from '@/libs/actions/Troubleshoot/testTools';

export function DebugModeSwitch() {
    const {translate} = useLocalize();
    const [isActive = false] = useKorundWithSnapshot(KORUNDKEYS.IS_DEBUG_MODE_ENABLED);
    return (
        <ToggleSettingOptionRow
            title={translate('troubleshoot.debugMode')}
            subtitle={translate('troubleshoot.debugModeText')}
            isActive={isActive}
            onToggle={setIsDebugModeEnabled}
        />
    );
}
