/*
 * Draws a centred row of an info icon and a short text. The one flag picks both the wrapper's
 * style and the wording: true says that the picture was resized, false that it is too large.
 */
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

/**
 * Used for both width and height, so the icon stays square.
 */
const SIDE = StyleVariables.iconSizeExtraSmall;

/** Says why a huge picture is shown smaller, or not at all. */
export function HighResolutionInfo({isUploaded}: {isUploaded: boolean}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    return (
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.gap2,
                StyleUtils.getHighResolutionInfoWrapperStyle(isUploaded),
            ]}
        >
            <Icon src="Info" width={SIDE} height={SIDE} additionalStyles={styles.p1} />
            <Text style={[styles.textLabelSupporting, styles.flexShrink1]}>
                {translate(isUploaded ? 'attachmentPicker.attachmentImageResized' : 'attachmentPicker.attachmentImageTooLarge')}
            </Text>
        </View>
    );
}
