/*
 * Fills the place of the camera picture with an icon, a title, an explanation and one button. The
 * reason picks a row of translation keys, and the button does nothing but call the handler it was
 * given, so the caller decides whether a press asks for permission or starts again.
 */
import {Platform} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const SIDE = 120;

/**
 * The keys of this table are also the type of `reason`, so CameraScan can hand over a refused
 * permission status as it is. Renaming a row breaks that match.
 */
const TEXTS = {
    denied: {title: 'receipt.takePhoto', subtitle: 'receipt.cameraAccess', button: 'receipt.allowCamera'},
    blocked:
        Platform.OS === 'web'
            ? ({title: 'receipt.cameraBlocked', subtitle: 'receipt.cameraBlockedInBrowser', button: 'attachmentView.tryAgain'} as const)
            : ({title: 'receipt.cameraBlocked', subtitle: 'receipt.cameraBlockedOnPhone', button: 'receipt.allowCamera'} as const),
    failed: {title: 'receipt.cameraErrorTitle', subtitle: 'receipt.cameraFailed', button: 'attachmentView.tryAgain'},
} as const;

/** Stands in place of the live picture, and says what would bring it. */
export function CameraNotice({reason, onPress}: {reason: keyof typeof TEXTS; onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {title, subtitle, button} = TEXTS[reason];
    return (
        <BlockingView icon="ReceiptUpload" iconWidth={SIDE} iconHeight={SIDE} title={translate(title)} subtitle={translate(subtitle)}>
            <Button success text={translate(button)} style={styles.mt5} onPress={onPress} />
        </BlockingView>
    );
}
