/*
 * Wraps the native wallet button in a touchable that takes the presses, the label and the outer
 * size. The native view is looked up at the first render and then shared by all buttons, so
 * importing this code doesn't need it. The caller's style passes through, except that its width
 * and height go by way of `getButtonSize`.
 */
import {type HostComponent, Platform, requireNativeComponent, type StyleProp, StyleSheet, TouchableOpacity, UIManager, type ViewStyle} from 'react-native';
import {getButtonSize, type WalletButtonType} from './buttonSize';

const NATIVE_NAME = 'RNAddToWalletButton';

type NativeButtonProps = {testID: string; buttonStyle: string; buttonType: WalletButtonType; borderRadius: number; style: ViewStyle};
let NativeButton: HostComponent<NativeButtonProps> | undefined;

function requireNativeButton(): HostComponent<NativeButtonProps> {
    // React Native refuses to register the same view name twice, so the component is kept for the
    // next render.
    NativeButton ??= requireNativeComponent<NativeButtonProps>(NATIVE_NAME);
    return NativeButton;
}

/** Whether the app was built with the button that the system's wallet asks for. */
export const hasWalletButton = (): boolean => UIManager.hasViewManagerConfig(NATIVE_NAME);

export type AddToWalletButtonProps = {
    buttonStyle?: 'black' | 'blackOutline';
    buttonType?: WalletButtonType;
    borderRadius?: number;
    accessibilityLabel?: string;
    style?: StyleProp<ViewStyle>;
    onPress: () => void;
};

/** The button by which people know their phone's wallet, drawn by the system. */
export function AddToWalletButton({buttonStyle = 'black', buttonType = 'basic', borderRadius = 4, accessibilityLabel, style, onPress}: AddToWalletButtonProps) {
    const Button = requireNativeButton();
    // Width and height are taken out so that `getButtonSize` can fill in what is missing. Its
    // result stands last in the style list and wins: a badge without a size on iOS becomes 120 by
    // 40.
    const {width, height, ...area} = StyleSheet.flatten(style) ?? {};
    return (
        <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={accessibilityLabel}
            activeOpacity={0.8}
            onPress={onPress}
            style={[{alignItems: 'center', justifyContent: 'center', margin: 10}, area, getButtonSize(Platform.OS, buttonType, {width, height})]}
        >
            <Button
                testID={NATIVE_NAME}
                buttonStyle={buttonStyle}
                buttonType={buttonType}
                borderRadius={borderRadius}
                style={{width: '100%', height: '100%'}}
            />
        </TouchableOpacity>
    );
}
