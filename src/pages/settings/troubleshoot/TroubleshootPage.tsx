import {useState} from 'react';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearKorundAndResetApp} from '@/libs/actions/App';
import {setShouldMaskKorundState} from '@/libs/actions/Troubleshoot/maskState';
import {Navigation} from '@/libs/Navigation';
import {ExportKorundState} from '@/libs/services/ExportKorundState';
import {ImportKorundState} from '@/pages/debug/importState/ImportKorundState';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {useClassicRow} from '@/pages/settings/InitialSettingsPage/useMenuSections';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {DebugModeSwitch} from './DebugModeSwitch';
import {RecordTroubleshootDataToolMenu} from './RecordTroubleshootDataToolMenu';
import {SentryDebugToolMenu} from './SentryDebugToolMenu';
import {TestToolMenu} from './TestToolMenu';

const PICTURES = ['Toolbox'] as const;

/** For somebody whose app misbehaves, and for whoever finds out why. */
export function TroubleshootPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Toolbox} = useMemoizedLazyIllustrations(PICTURES);
    const {showConfirmModal} = useConfirmModal();
    const [isLoading, setIsLoading] = useState(false);
    const [shouldMask = true] = useKorundWithSnapshot(KORUNDKEYS.SHOULD_MASK_KORUND_STATE);
    const [isDebugMode = false] = useKorundWithSnapshot(KORUNDKEYS.IS_DEBUG_MODE_ENABLED);
    const classicRow = useClassicRow();

    const isConfirmed = async (title: string, prompt: string, confirmText: string) => {
        const {action} = await showConfirmModal({title, prompt, confirmText, cancelText: translate('common.cancel'), danger: true});
        return action === ModalActions.CONFIRM;
    };

    const toggleMask = async (isMasked: boolean) => {
        if (isMasked || (await isConfirmed(translate('troubleshoot.unmaskQuestion'), translate('troubleshoot.unmaskText'), translate('troubleshoot.unmask')))) {
            setShouldMaskKorundState(isMasked);
        }
    };

    const work = async (task: () => Promise<void>) => {
        setIsLoading(true);
        try {
            await task();
        } finally {
            setIsLoading(false);
        }
    };

    const exportState = () =>
        work(async () => {
            try {
                const state = await ExportKorundState.readFromKorundDatabase();
                await ExportKorundState.shareAsFile(JSON.stringify(ExportKorundState.maskKorundState(state, shouldMask)));
            } catch (error) {
                console.error('Error exporting state:', error);
                showConfirmModal({
                    title: translate('troubleshoot.exportState'),
                    prompt: translate('troubleshoot.exportFailed'),
                    confirmText: translate('common.buttonConfirm'),
                    shouldShowCancelButton: false,
                });
            }
        });

    const clearCache = async () => {
        if (await isConfirmed(translate('troubleshoot.clearCacheQuestion'), translate('troubleshoot.clearCacheText'), translate('troubleshoot.clear'))) {
            await work(() => clearKorundAndResetApp(true));
        }
    };

    return (
        <>
            <SettingsPageFrame testID="TroubleshootPage" title={translate('initialSettingsPage.aboutPage.troubleshoot')} icon={Toolbox}>
                <Section
                    isCentralPane
                    subtitleMuted
                    illustration={LottieAnimations.Desk}
                    title={translate('troubleshoot.reportProblem')}
                    subtitle={translate('troubleshoot.reportProblemText')}
                >
                    <RecordTroubleshootDataToolMenu />
                    <ToggleSettingOptionRow
                        title={translate('troubleshoot.maskData')}
                        subtitle={translate('troubleshoot.maskDataText')}
                        isActive={shouldMask}
                        onToggle={toggleMask}
                    />
                    <MenuItem
                        icon="Download"
                        title={translate('troubleshoot.exportState')}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                        onPress={exportState}
                    />
                    <MenuItem
                        icon="Gear"
                        shouldShowRightIcon
                        title={translate('initialSettingsPage.debugConsole.title')}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_CONSOLE.getRoute(ROUTES.SETTINGS_TROUBLESHOOT))}
                    />
                </Section>
                <Section isCentralPane title={translate('troubleshoot.repair')}>
                    <MenuItem
                        icon="Refresh"
                        title={translate('troubleshoot.clearCache')}
                        numberOfLinesTitle={2}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                        onPress={clearCache}
                    />
                </Section>
                <Section isCentralPane title={translate('troubleshoot.forDevelopers')}>
                    <DebugModeSwitch />
                    {isDebugMode && (
                        <>
                            <ImportKorundState setIsLoading={setIsLoading} />
                            <SentryDebugToolMenu />
                            <TestToolMenu />
                        </>
                    )}
                </Section>
                {!!classicRow && (
                    <MenuItem shouldShowRightIcon icon={classicRow.icon} title={translate(classicRow.translationKey)} onPress={() => classicRow.action()} />
                )}
            </SettingsPageFrame>
            {isLoading && <FullScreenLoadingIndicator />}
        </>
    );
}
