import {StyleSheet, View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const ICONS = ['OfflineCloud', 'VideoSlash'] as const;
const SIDE = StyleVariables.eReceiptEmptyIconWidth;

type IndicatorProps = {isPreview?: boolean};

/** In a message there is room for the icon only. */
function Notice({icon, text, isPreview}: IndicatorProps & {icon: (typeof ICONS)[number]; text: string}) {
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    return (
        <View
            accessible
            role="alert"
            aria-label={text}
            style={[
                StyleSheet.absoluteFill,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.pointerEventsNone,
                isPreview ? styles.highlightBG : styles.appBG,
            ]}
        >
            <Icon src={icons[icon]} width={SIDE} height={SIDE} />
            {!isPreview && <Text style={[styles.notFoundTextHeader, styles.ph10]}>{text}</Text>}
        </View>
    );
}

export function VideoErrorIndicator({isPreview}: IndicatorProps) {
    const {translate} = useLocalize();
    return <Notice icon="VideoSlash" text={translate('common.errorOccurredWhileTryingToPlayVideo')} isPreview={isPreview} />;
}

export function AttachmentOfflineIndicator({isPreview}: IndicatorProps) {
    const {translate} = useLocalize();
    return <Notice icon="OfflineCloud" text={translate('common.youAppearToBeOffline')} isPreview={isPreview} />;
}
