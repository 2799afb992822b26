/*
 * Covers its parent with a spinner and, after a long wait, adds a text and a button that goes
 * back. Each render settles whether a way back is offered: the caller's choice counts first,
 * otherwise the surrounding navigation is asked. Only then does an effect start the timer that
 * marks the wait as long, and that mark stays until the component unmounts.
 */
import {NavigationContext} from '@react-navigation/core';
import {useContext, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ActivityIndicator, type ActivityIndicatorProps, type LoadingContext} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';

export type FullScreenLoadingIndicatorProps = {
    style?: StyleProp<ViewStyle>;
    iconSize?: ActivityIndicatorProps['size'];
    /** Offers the way back when the wait becomes long. On a page it does so by itself, where there is one. */
    shouldUseGoBackButton?: boolean;
    testID?: string;
    extraLoadingContext?: LoadingContext;
};

export function FullScreenLoadingIndicator({
    style,
    iconSize = CONST.ACTIVITY_INDICATOR_SIZE.LARGE,
    shouldUseGoBackButton,
    testID = '',
    extraLoadingContext,
}: FullScreenLoadingIndicatorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Undefined where no navigator is around; the optional call below then ends in false instead
    // of throwing.
    const page = useContext(NavigationContext);
    // Only null or undefined falls through to the navigation, so an explicit false keeps the
    // button away even on a page that could go back.
    const offersWayBack = shouldUseGoBackButton ?? !!page?.canGoBack();
    const [isLong, setIsLong] = useState(false);

    useEffect(() => {
        if (!offersWayBack) {
            return;
        }
        // The same constant is the default timeout of ActivityIndicator, so the text appears at
        // about the time the wait is reported.
        const timer = setTimeout(() => setIsLong(true), CONST.TIMING.ACTIVITY_INDICATOR_TIMEOUT);
        return () => clearTimeout(timer);
    }, [offersWayBack]);

    return (
        <View style={[StyleSheet.absoluteFill, styles.fullScreenLoading, styles.w100, style]}>
            <View style={styles.w100}>
                <ActivityIndicator size={iconSize} testID={testID} extraLoadingContext={extraLoadingContext} />
                {isLong && (
                    <View style={styles.loadingMessage}>
                        <View style={styles.pv4}>
                            <Text>{translate('common.thisIsTakingLongerThanExpected')}</Text>
                        </View>
                        <Button medium text={translate('common.goBack')} onPress={() => Navigation.goBack()} />
                    </View>
                )}
            </View>
        </View>
    );
}
