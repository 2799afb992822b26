import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper, type ScreenWrapperProps} from '@/components/kit/layout/ScreenWrapper';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {leaveStep} from './saveStep';
import type {StepProps} from './types';

export type StepScreenWrapperProps = Pick<
    ScreenWrapperProps,
    'children' | 'includeSafeAreaPaddingBottom' | 'onEntryTransitionEnd' | 'shouldEnableKeyboardAvoidingView' | 'shouldShowOfflineIndicator' | 'testID'
> & {
    headerTitle: string;
    onBackButtonPress: () => void;
    /** False: the step stands inside a page that has the header. */
    shouldShowWrapper: boolean;
    shouldShowNotFoundPage?: boolean;
};

/** Inside another page, that page has opened already and keeps the edges clear. */
const INSIDE_A_PAGE = {insets: {top: 0, right: 0, bottom: 0, left: 0}, safeAreaPaddingBottomStyle: {paddingBottom: 0}, didScreenTransitionEnd: true};

/** The frame of a step. */
export function StepScreenWrapper({headerTitle, onBackButtonPress, shouldShowWrapper, shouldShowNotFoundPage, children, ...screen}: StepScreenWrapperProps) {
    const styles = useThemeStyles();
    const [hasTouchScreen] = useState(canUseTouchScreen);
    const drawBody = typeof children === 'function' ? children : (): ReactNode => children;
    // A phone that has ended the app opens it on the same step, with none of the earlier ones beneath.
    useHandleBackButton(() => {
        if (shouldShowWrapper) {
            onBackButtonPress();
        }
        return shouldShowWrapper;
    });

    if (!shouldShowWrapper) {
        return (
            <FullPageNotFoundView shouldShow={shouldShowNotFoundPage} shouldShowBackButton={false}>
                {drawBody(INSIDE_A_PAGE)}
            </FullPageNotFoundView>
        );
    }
    return (
        <ScreenWrapper {...screen} shouldEnableMaxHeight={hasTouchScreen}>
            {(surroundings) => (
                <FullPageNotFoundView shouldShow={shouldShowNotFoundPage}>
                    <View style={styles.flex1}>
                        <HeaderWithBackButton title={headerTitle} onBackButtonPress={onBackButtonPress} />
                        {drawBody(surroundings)}
                    </View>
                </FullPageNotFoundView>
            )}
        </ScreenWrapper>
    );
}

type StepScreenProps = StepProps & Pick<StepScreenWrapperProps, 'children' | 'headerTitle' | 'testID'> & Partial<StepScreenWrapperProps>;

/** The frame, with the way back, the header and the not-found view as the step needs them. */
export function StepScreen({step, shouldShowNotFoundPage = false, ...frame}: StepScreenProps) {
    return (
        <StepScreenWrapper
            onBackButtonPress={() => leaveStep(step)}
            shouldShowWrapper={!step.isTab}
            shouldShowNotFoundPage={step.isNotFound || shouldShowNotFoundPage}
            {...frame}
        />
    );
}
