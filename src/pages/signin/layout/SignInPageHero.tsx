/*
 * Stacks the animation above the copy and centres both in a block at least as tall as the window.
 * The custom texts pass straight through to the copy.
 */
import {View} from 'react-native';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';
import {SignInHeroCopy, type SignInHeroCopyProps} from './SignInHeroCopy';
import {SignInHeroImage} from './SignInHeroImage';

/** What the product is about, beside the form or below it. */
export function SignInPageHero({customHeadline, customHeroBody}: SignInHeroCopyProps) {
    const styles = useThemeStyles();
    // In a window lower than signInContentMinHeight the constant sets the minimum height instead.
    // The wide page layout uses the same formula for its row, so change both together.
    const {windowHeight} = useWindowDimensions();

    return (
        <View
            style={[
                styles.flexColumn,
                styles.justifyContentCenter,
                styles.alignSelfCenter,
                styles.w100,
                {minHeight: Math.max(windowHeight, StyleVariables.signInContentMinHeight), maxWidth: StyleVariables.signInHeroContextMaxWidth},
            ]}
        >
            <View style={[styles.justifyContentCenter, styles.gap5]}>
                <SignInHeroImage />
                <SignInHeroCopy customHeadline={customHeadline} customHeroBody={customHeroBody} />
            </View>
        </View>
    );
}
