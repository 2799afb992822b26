import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';

type ChorePageProps = {
    testID: string;
    title: string;
    onBackButtonPress: () => void;
    isLoading?: boolean;
    isNotFound?: boolean;
    children?: ReactNode;
};

/** The frame of a page that puts something right. What it is about often goes with that, and must not flash "not found" while the page leaves. */
export function ChorePage({testID, title, onBackButtonPress, isLoading = false, isNotFound = false, children}: ChorePageProps) {
    const styles = useThemeStyles();
    const isFocused = useIsScreenFocused();
    return (
        <ScreenWrapper testID={testID} shouldEnableMaxHeight includeSafeAreaPaddingBottom>
            <FullPageNotFoundView shouldShow={isNotFound && !isLoading && isFocused} onBackButtonPress={onBackButtonPress}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                <View style={styles.flex1}>{isLoading ? <FullScreenLoadingIndicator /> : !isNotFound && children}</View>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

/** What the page asks, above its choices. */
export function PageIntro({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    return <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{children}</Text>;
}

type ConfirmButtonProps = {text: string; onPress: () => void; error?: string; isLoading?: boolean};

/** The page's one button, and why it has not gone on. */
export function ConfirmButton({text, onPress, error, isLoading}: ConfirmButtonProps) {
    const styles = useThemeStyles();
    return (
        <>
            <FormHelpMessage message={error} style={styles.mb3} />
            <Button success large pressOnEnter enterKeyEventListenerPriority={1} text={text} isLoading={isLoading} onPress={onPress} />
        </>
    );
}

/** The end of a row of which one is chosen. */
export function ChoiceMark({isSelected}: {isSelected?: boolean}) {
    const styles = useThemeStyles();
    return <SelectCircle isChecked={isSelected} selectCircleStyles={styles.ml3} />;
}
