import type {DimensionValue, ViewStyle} from 'react-native';

export type WalletButtonType = 'badge' | 'basic';

/** As the systems ask for it. */
const SIZES = {
    ios: {basic: {width: 300, height: 40}, badge: {width: 120, height: 40}},
    android: {basic: {width: 300, height: 48}, badge: {width: 200, height: 56}},
} as const;
/** A badge that is any wider has the form of the other kind. */
const BOUNDS = {badge: {maxWidth: 235}, basic: {minWidth: 236}} as const;

type Size = {width: DimensionValue; height: DimensionValue};

/** A size in the style goes before the system's own, within the bounds of the type. */
export function getButtonSize(system: string, type: WalletButtonType, {width, height}: ViewStyle): Size & (typeof BOUNDS)[WalletButtonType] {
    const usual = SIZES[system === 'ios' ? 'ios' : 'android'][type];
    return {...BOUNDS[type], width: width ?? usual.width, height: height ?? usual.height};
}
