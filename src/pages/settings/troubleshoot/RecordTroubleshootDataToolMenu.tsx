import {useRef, useState} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type ExportedFile, handleStopRecording, saveExportedFile} from '@/libs/actions/Troubleshoot/exportRecording';
import {formatBytes} from '@/libs/actions/Troubleshoot/formatBytes';
import {enableRecording} from '@/libs/actions/Troubleshoot/recording';
import {showGeneralErrorAlert} from '@/libs/services/fileDownload';

type Outcome = {file?: ExportedFile; profilePath?: string};

/** Records what the app does. Stopping it gives a file with all that was noted. */
export function RecordTroubleshootDataToolMenu() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isRecording = false] = useKorundWithSnapshot(KORUNDKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA);
    const [isWriting, setIsWriting] = useState(false);
    const [outcome, setOutcome] = useState<Outcome>();
    const isBusy = useRef(false);

    const save = (file: ExportedFile) => saveExportedFile(file).catch(() => showGeneralErrorAlert(translate));

    const stop = async () => {
        setIsWriting(true);
        const result = await handleStopRecording();
        setOutcome(result);
        setIsWriting(false);
        if (result.file) {
            await save(result.file);
        }
    };

    const toggle = async (shouldRecord: boolean) => {
        if (isBusy.current) {
            return;
        }
        isBusy.current = true;
        try {
            if (shouldRecord) {
                setOutcome(undefined);
                await enableRecording();
            } else {
                await stop();
            }
        } finally {
            isBusy.current = false;
        }
    };

    const {file, profilePath} = outcome ?? {};
    return (
        <>
            <ToggleSettingOptionRow
                title={translate('troubleshoot.record')}
                subtitle={translate(isWriting ? 'troubleshoot.writingFile' : 'troubleshoot.recordText')}
                isActive={isRecording}
                disabled={isWriting}
                onToggle={toggle}
            />
            <Text style={styles.textLabelSupporting}>{translate('troubleshoot.recordContents')}</Text>
            {!!outcome && !file && (
                <Text role="alert" style={styles.textDanger}>
                    {translate('troubleshoot.recordFailed')}
                </Text>
            )}
            {!!file && (
                <MenuItem
                    icon="Download"
                    title={translate('troubleshoot.saveAgain')}
                    description={`${file.newFileName}, ${formatBytes(file.size)}`}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                    onPress={() => save(file)}
                />
            )}
            {!!profilePath && (
                <Text selectable style={styles.textLabelSupporting}>
                    {translate('troubleshoot.profileAt', {path: profilePath})}
                </Text>
            )}
        </>
    );
}
