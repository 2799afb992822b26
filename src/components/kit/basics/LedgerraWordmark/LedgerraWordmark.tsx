/*
 * Draws the wordmark as one scalable SVG, with a pill holding the build's label behind it where
 * there is one. The environment picks the label path, and its presence decides both the view box
 * and the pill, so the two stay in step. The layout and environment set the size and margin of the
 * view around it, and the caller's style comes last so that it can override them.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Path, Rect, Svg} from 'react-native-svg';
import {CONST} from '@/CONST';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Environment} from '@/libs/base/Environment';
import {colors, StyleVariables} from '@/styles';
import {BUILD_LABELS, WORD} from './wordPaths';

/**
 * The `Record` needs an entry for each `Environment`, so a new one does not compile until its
 * label is decided.
 */
const LABEL_PATHS: Record<Environment, string | undefined> = {
    [CONST.ENVIRONMENT.DEV]: BUILD_LABELS.dev,
    [CONST.ENVIRONMENT.STAGING]: BUILD_LABELS.staging,
    [CONST.ENVIRONMENT.ADHOC]: BUILD_LABELS.adHoc,
    [CONST.ENVIRONMENT.PRODUCTION]: undefined,
};

/** The product's name with its mark. Builds that are not for everybody say so behind it. */
export function LedgerraWordmark({style}: {style?: StyleProp<ViewStyle>}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {environment} = useEnvironment();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // A label widens the view box from 142 to 172 units, which holds the pill: it ends at 144.75 +
    // 26.5 = 171.25.
    const label = LABEL_PATHS[environment];
    // An ad hoc build gets no margin here, although it has a label.
    const hasMargin = shouldUseNarrowLayout && (environment === CONST.ENVIRONMENT.DEV || environment === CONST.ENVIRONMENT.STAGING);

    return (
        <View
            role="img"
            accessibilityLabel="Ledgerra"
            style={[
                StyleUtils.getSignInWordmarkWidthStyle(shouldUseNarrowLayout, environment),
                {height: shouldUseNarrowLayout ? StyleVariables.signInLogoHeightSmallScreen : StyleVariables.signInLogoHeight},
                hasMargin && styles.ml1,
                style,
            ]}
        >
            <Svg width="100%" height="100%" viewBox={label ? '0 0 172 28' : '0 0 142 28'} preserveAspectRatio="xMinYMid meet" fill="none">
                <Path d="M2 2h8.4v14.6H22V24H5.4A3.4 3.4 0 0 1 2 20.6V2Z" fill={colors.green400} />
                <Path d="M13.4 2h5.2A3.4 3.4 0 0 1 22 5.4v8.2h-8.6V2Z" fill={colors.green400} opacity={0.6} />
                <Path d={WORD} fill={colors.white} />
                {!!label && (
                    <>
                        <Rect x={144.75} y={7.25} width={26.5} height={13.5} rx={6.75} fill={colors.green700} />
                        <Path d={label} fill={colors.green100} />
                    </>
                )}
            </Svg>
        </View>
    );
}
