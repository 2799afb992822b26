/*
 * Lists the animations by name, each with its scene, its size and sometimes a background colour,
 * and offers a test that recognises such an entry at run time. The entries hold only a scene's
 * name, not the drawing itself.
 */
import {colors} from '../colors';
import type {IllustrationName} from '../lazyAssets';
import {StyleVariables} from '../StyleVariables';

export type LottieAnimation = {
    /** The scene among the illustrations that the animation moves. */
    file: IllustrationName;
    /**
     * The test below looks for both measures, so an entry without them would not count as an
     * animation.
     */
    w: number;
    h: number;
    backgroundColor?: string;
};

/**
 * Each entry is checked against LottieAnimation and still keeps its literal types, so the names
 * stay known as keys.
 */
export const LottieAnimations = {
    Abracadabra: {file: 'AbracadabraScene', w: 375, h: 400},
    FastMoney: {file: 'FastMoneyScene', w: 375, h: 240},
    Fireworks: {file: 'FireworksScene', w: 360, h: 360},
    Hands: {file: 'HandsScene', w: 375, h: 375},
    PreferencesDJ: {file: 'PreferencesDJScene', w: 375, h: 240, backgroundColor: colors.blue500},
    ReviewingBankInfo: {file: 'ReviewingBankInfoScene', w: 280, h: 280},
    WorkspacePlanet: {file: 'WorkspacePlanetScene', w: 375, h: 240, backgroundColor: colors.pink800},
    Goodspire: {file: 'GoodspireScene', w: 375, h: 240},
    Safe: {file: 'SafeScene', w: 625, h: 400, backgroundColor: colors.ice500},
    Magician: {file: 'MagicianScene', w: 853, h: 480},
    Update: {file: 'UpdateScene', w: StyleVariables.updateAnimationW, h: StyleVariables.updateAnimationH},
    Coin: {file: 'CoinScene', w: 375, h: 240, backgroundColor: colors.yellow600},
    Desk: {file: 'DeskScene', w: 200, h: 120, backgroundColor: colors.blue700},
    Plane: {file: 'PlaneScene', w: 180, h: 200},
    GenericEmptyState: {file: 'GenericEmptyStateScene', w: 375, h: 240},
    TripsEmptyState: {file: 'TripsEmptyStateScene', w: 375, h: 240},
    BankVault: {file: 'BankVaultScene', w: 375, h: 240},
} as const satisfies Record<string, LottieAnimation>;

/** Tells an animation from a plain illustration, where a screen may show either. */
export function isIllustrationLottieAnimation(illustration: unknown): illustration is LottieAnimation {
    // The null check must come before the key checks, since typeof null is 'object' too and "in"
    // throws on null. A drawing that is a function fails the first check. Only the presence of the
    // keys is tested, not their values.
    return typeof illustration === 'object' && illustration !== null && 'file' in illustration && 'w' in illustration && 'h' in illustration;
}
