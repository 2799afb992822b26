import {useEffect} from 'react';
import {Platform, StyleSheet, Modal as ToolkitModal} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {PortalHost} from '@/components/kit/wrappers/Portal';
import type {ModalLayerProps} from './ModalLayerProps';

const SUPPORTED_ORIENTATIONS = ['portrait', 'landscape', 'landscape-left', 'landscape-right'] as const;

/** A window of its own above all screens. The system keeps readers and keys inside, and its way back asks to close. */
export function ModalLayer({children, isMounted, onRequestClose, onGone}: ModalLayerProps) {
    useEffect(() => {
        // The other system says itself when its window is gone; a new one opened before that would never appear.
        if (!isMounted && Platform.OS !== 'ios') {
            onGone();
        }
    }, [isMounted, onGone]);

    return (
        <ToolkitModal
            visible={isMounted}
            transparent
            animationType="none"
            statusBarTranslucent
            navigationBarTranslucent
            supportedOrientations={SUPPORTED_ORIENTATIONS}
            onRequestClose={onRequestClose}
            onDismiss={onGone}
        >
            <GestureHandlerRootView style={StyleSheet.absoluteFill}>
                <PortalHost>{children}</PortalHost>
            </GestureHandlerRootView>
        </ToolkitModal>
    );
}
