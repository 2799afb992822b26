/*
 * Draws a download button whose state comes from outside: `useIsDownloading` is asked by `source`,
 * so the spinner does not depend on this button having been pressed. The download itself is left
 * to `onPress`.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useIsDownloading} from '@/hooks/attachments/useDownloadAttachment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isLocalFile} from '@/libs/ui/fileAddresses';

/** Turns while its file is on the way, whoever has asked for it. */
export function DownloadButton({source, fileName, onPress}: {source: string; fileName?: string; onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isDownloading = useIsDownloading(source);
    const {isOffline} = useNetwork();
    // A local file needs no connection, so it stays available offline; any other source is
    // disabled until the network is back.
    const isOutOfReach = isOffline && !isLocalFile(source);
    const text = translate('common.download');
    return (
        <Tooltip text={text}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={fileName ? `${text}: ${fileName}` : text}
                disabled={isOutOfReach}
                aria-busy={isDownloading}
                onPress={() => {
                    // A press during a download is dropped here and not through `disabled`, which
                    // is kept, with its faded look, for files that are out of reach. Without the
                    // check, a second press would call `onPress` again for the same file.
                    if (!isDownloading) {
                        onPress();
                    }
                }}
                hoverStyle={styles.buttonHoveredBG}
                focusStyle={styles.focusRingInset}
                style={[styles.headerIconButton, isOutOfReach && styles.buttonOpacityDisabled]}
            >
                {isDownloading ? <ActivityIndicator size="small" /> : <Icon src="Download" />}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
