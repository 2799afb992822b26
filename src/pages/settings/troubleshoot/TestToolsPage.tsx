import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';
import {DebugModeSwitch} from './DebugModeSwitch';
import {RecordTroubleshootDataToolMenu} from './RecordTroubleshootDataToolMenu';
import {TestToolMenu} from './TestToolMenu';

/** The test tools over any other page, for a fault that shows only there. */
export function TestToolsPage({route}: {route: ScreenRoute<typeof SCREENS.TEST_TOOLS_MODAL.ROOT>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <PanelPage testID="TestToolsPage" title={translate('troubleshoot.testTools')} backTo={route.params.backTo}>
            <ScrollView contentContainerStyle={[styles.ph5, styles.pb5]}>
                <DebugModeSwitch />
                <TestToolMenu />
                <RecordTroubleshootDataToolMenu />
            </ScrollView>
        </PanelPage>
    );
}
