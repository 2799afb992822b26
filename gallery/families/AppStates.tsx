import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {ErrorBoundary, UpdateRequiredView} from '@/components/kit/layout/ErrorBoundary';
import {GrowlNotification} from '@/components/kit/status/GrowlNotification';
import {ProactiveAppReviewModal} from '@/components/shell/ProactiveAppReviewModal/ProactiveAppReviewModal';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Growl} from '@/libs/ui/Growl';
import type {Family} from '../types';

const FRAME = {height: 460};

function Failing({message}: {message: string}): never {
    throw new Error(message);
}

function ReviewExample() {
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    return (
        <>
            <Button text="Ask for an opinion" onPress={() => setIsVisible(true)} />
            <ProactiveAppReviewModal isVisible={isVisible} onPositive={close} onNegative={close} onSkip={close} />
        </>
    );
}

function GrowlExample() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.gap3, {height: 200, justifyContent: 'flex-end'}]}>
            <GrowlNotification />
            <Button text="Success" onPress={() => Growl.success('Your expense is on its way')} />
            <Button text="Error" onPress={() => Growl.error('We could not save your receipt. Please try again.')} />
        </View>
    );
}

/** What stands in for the app, or above it, when something is out of the ordinary. */
export const appStates: Family = {
    name: 'AppStates',
    examples: [
        {
            name: 'A page that has failed',
            render: () => (
                <View style={FRAME}>
                    <ErrorBoundary errorMessage="Gallery">
                        <Failing message="Shown on purpose" />
                    </ErrorBoundary>
                </View>
            ),
        },
        {
            name: 'The version is too old',
            render: () => (
                <View style={FRAME}>
                    <UpdateRequiredView />
                </View>
            ),
        },
        {
            name: 'The desktop app',
            render: () => (
                <View style={FRAME}>
                    <ErrorBoundary errorMessage="Gallery">
                        <Failing message={CONST.ERROR.DESKTOP_APP_RETIRED} />
                    </ErrorBoundary>
                </View>
            ),
        },
        {name: 'Short messages', render: () => <GrowlExample />},
        {name: 'Opinion of the app', render: () => <ReviewExample />},
    ],
};
