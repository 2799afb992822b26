/*
 * Draws the message for a failed attempt to find the device's position, or nothing while there is
 * no error code. A refused permission gets a sentence that asks for it, with a link to the system
 * settings outside the web; other codes share one general text. No state is kept here: the close
 * button calls onClose, and the message goes once the parent passes undefined.
 */
import {Platform, View} from 'react-native';
import {CONST} from '@/CONST';
import {getGap, joinTexts} from '@/common/joinTexts';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {GeolocationErrorCode} from '@/platform/location';
import {openSystemSettings} from '@/platform/outsideLinks';
import {LedgerraIcons} from '@/styles';

type LocationErrorMessageProps = {locationErrorCode: number | undefined; onClose: () => void};

/** Why the current position could not be used. */
export function LocationErrorMessage({locationErrorCode, onClose}: LocationErrorMessageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The hooks above run before this return because React needs the same hooks in the same order
    // on every render. The test is for undefined and not for a falsy value, so a code of 0 would
    // still show a message.
    if (locationErrorCode === undefined) {
        return null;
    }
    const [allow, tryAgain] = [translate('location.allowPermission'), translate('location.tryAgain')];
    // The rest of the sentence is pieced together in the markup, because its middle part can be a
    // link and not plain text. Each getGap call gets the two texts that meet there, so a changed
    // piece has to change in both.
    const lead = joinTexts(translate('location.permissionDenied'), translate('location.please'));
    return (
        <View style={[styles.dotIndicatorMessage, styles.gap2, styles.mt3]}>
            <Icon src={LedgerraIcons.DotIndicator} fill={theme.danger} />
            <Text role="alert" style={[styles.formError, styles.flex1]}>
                {locationErrorCode === GeolocationErrorCode.PERMISSION_DENIED ? (
                    <>
                        {lead + getGap(lead, allow)}
                        {/* A page can't open the browser's settings. */}
                        {Platform.OS === 'web' ? (
                            allow
                        ) : (
                            <TextLink onPress={openSystemSettings} style={[styles.formError, {color: theme.link}]}>
                                {allow}
                            </TextLink>
                        )}
                        {getGap(allow, tryAgain) + tryAgain}
                    </>
                ) : (
                    translate('location.notFound')
                )}
            </Text>
            <Tooltip text={translate('common.close')}>
                <PressableWithoutFeedback role={CONST.ROLE.BUTTON} accessibilityLabel={translate('common.close')} onPress={onClose} style={styles.p2}>
                    <Icon src={LedgerraIcons.Close} fill={theme.icon} />
                </PressableWithoutFeedback>
            </Tooltip>
        </View>
    );
}
