import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setShouldUseStagingServer, testCrash} from '@/libs/actions/Troubleshoot/testTools';
import {getKnownEnvironment, isDevelopment} from '@/libs/base/Environment';
import {isUsingStagingApi} from '@/libs/network/ApiUtils';
import {setShouldFailAllRequests, setShouldForceOffline, setShouldSimulatePoorConnection} from '@/libs/network/connection/NetworkActions';
import {getSoftKill} from '@/platform/softKill';

function TestToolRow({title, children}: {title: string; children: ReactNode}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4, styles.pv2]}>
            <Text style={styles.flex1}>{title}</Text>
            {children}
        </View>
    );
}

/** What makes the app misbehave on purpose. */
export function TestToolMenu() {
    const {translate} = useLocalize();
    const [network] = useKorundWithSnapshot(KORUNDKEYS.NETWORK);
    const [shouldUseStaging] = useKorundWithSnapshot(KORUNDKEYS.SHOULD_USE_STAGING_SERVER);
    const [isUsingImportedState] = useKorundWithSnapshot(KORUNDKEYS.IS_USING_IMPORTED_STATE);
    const softKill = getSoftKill();
    return (
        <>
            <ToggleSettingOptionRow
                title={translate('troubleshoot.forceOffline')}
                isActive={!!network?.shouldForceOffline}
                // Online, what was tried on another device's state would be sent in this user's name.
                disabled={!!network?.shouldSimulatePoorConnection || !!isUsingImportedState}
                onToggle={setShouldForceOffline}
            />
            <ToggleSettingOptionRow
                title={translate('troubleshoot.poorConnection')}
                isActive={!!network?.shouldSimulatePoorConnection}
                disabled={!!network?.shouldForceOffline}
                onToggle={(isOn) => setShouldSimulatePoorConnection(isOn, network?.poorConnectionTimeoutID)}
            />
            <ToggleSettingOptionRow
                title={translate('troubleshoot.failRequests')}
                isActive={!!network?.shouldFailAllRequests}
                onToggle={setShouldFailAllRequests}
            />
            {!CONFIG.IS_USING_LOCAL_WEB && getKnownEnvironment() !== CONST.ENVIRONMENT.PRODUCTION && (
                <ToggleSettingOptionRow
                    title={translate('troubleshoot.stagingServer')}
                    isActive={shouldUseStaging ?? isUsingStagingApi()}
                    onToggle={setShouldUseStagingServer}
                />
            )}
            {!!softKill && (
                <TestToolRow title={translate('initialSettingsPage.troubleshoot.softKillTheApp')}>
                    <Button small text={translate('initialSettingsPage.troubleshoot.kill')} onPress={softKill} />
                </TestToolRow>
            )}
            {!isDevelopment() && (
                <TestToolRow title={translate('initialSettingsPage.troubleshoot.testCrash')}>
                    <Button small text={translate('initialSettingsPage.troubleshoot.testCrash')} onPress={testCrash} />
                </TestToolRow>
            )}
        </>
    );
}
