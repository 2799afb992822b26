/*
 * Draws a bank's picture from a URL and changes to a generic card when there is no URL or loading
 * it fails. The failure is remembered in state, which causes the render that makes the change.
 */
import {useState} from 'react';
import {Image, View} from 'react-native';
import {Icon, type IconProps} from '@/components/kit/basics/Icon';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

export type PlaidCardFeedIconProps = Omit<IconProps, 'src'> & {plaidUrl: string};

/** The sign of a bank, fetched from its address. Where that fails, a plain card stands for it. */
export function PlaidCardFeedIcon({plaidUrl, width = StyleVariables.cardIconWidth, height = StyleVariables.cardIconHeight, ...props}: PlaidCardFeedIconProps) {
    const styles = useThemeStyles();
    const {GenericCompanyCard} = useThemeIllustrations();
    // Holds the URL that failed, not a mere flag, so that a new `plaidUrl` gets its own attempt
    // without any reset.
    const [failedUrl, setFailedUrl] = useState<string>();
    if (!plaidUrl || plaidUrl === failedUrl) {
        return <Icon {...props} src={GenericCompanyCard} width={width} height={height} />;
    }
    return (
        <View aria-hidden style={[styles.cardIcon, props.additionalStyles]} testID={props.testID}>
            <Image source={{uri: plaidUrl}} resizeMode="contain" style={{width, height}} onError={() => setFailedUrl(plaidUrl)} />
        </View>
    );
}
