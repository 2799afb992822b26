import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InteractiveStepSubHeader} from '@/components/kit/forms/InteractiveStepSubHeader';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper, type ScreenWrapperProps} from '@/components/kit/layout/ScreenWrapper';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type InteractiveStepWrapperProps = Pick<
    ScreenWrapperProps,
    | 'shouldEnableMaxHeight'
    | 'shouldShowOfflineIndicator'
    | 'shouldShowOfflineIndicatorInWideScreen'
    | 'offlineIndicatorStyle'
    | 'shouldKeyboardOffsetBottomSafeAreaPadding'
    | 'enableEdgeToEdgeBottomSafeAreaPadding'
    | 'onEntryTransitionEnd'
    | 'ref'
> & {
    /** The step that is shown. */
    children: ReactNode;
    /** The screen's name, by which tests find it. */
    wrapperID: string;
    handleBackButtonPress: () => void;
    headerTitle: string;
    headerSubtitle?: string;
    /** Stages of the whole way, and the one that this screen belongs to. */
    stepNames?: readonly string[];
    startStepIndex?: number;
};

/** The frame of a screen that leads through a form step by step. */
export function InteractiveStepWrapper({
    children,
    wrapperID,
    handleBackButtonPress,
    headerTitle,
    headerSubtitle,
    stepNames,
    startStepIndex,
    ...screenProps
}: InteractiveStepWrapperProps) {
    const styles = useThemeStyles();
    return (
        <ScreenWrapper {...screenProps} testID={wrapperID} includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={headerTitle} subtitle={headerSubtitle} onBackButtonPress={handleBackButtonPress} />
            {!!stepNames && (
                <View style={[styles.ph5, styles.mb5, styles.mt3, {height: CONST.BANK_ACCOUNT.STEPS_HEADER_HEIGHT}]}>
                    <InteractiveStepSubHeader startStepIndex={startStepIndex} stepNames={stepNames} />
                </View>
            )}
            {children}
        </ScreenWrapper>
    );
}
