/*
 * Builds the card pictures for each issuer and the app's own card, and collects them under the
 * names by which they are looked up. An issuer's small and large card share one set of colours, so
 * a change to that set reaches both. The app's own card is written out as a component because it
 * calls a hook for its gradient, which the shared factories have no place for.
 */
import {Defs, G, LinearGradient, Path, Rect, Stop, Text} from 'react-native-svg';
import {colors} from '../colors';
import {FontUtils} from '../fonts';
import type {VectorAssetProps} from '../icons/types';
import {CARD_HEIGHT, CARD_WIDTH, CardFrame, face, largeCard, smallCard} from './cardShapes';
import {useGradientID} from './useGradientID';

const bold = FontUtils.fontFamily.platform.LEDGERRA_NEUE_BOLD;

/**
 * No text colour is passed for the issuers, so their lettering is white.
 */
const AMEX = face(colors.blue500, colors.blue100);
const BANK_OF_AMERICA = face(colors.tangerine700, colors.blue300);
const BREX = face(colors.black, colors.tangerine400);
const CAPITAL_ONE = face(colors.blue700, colors.red);
const CHASE = face(colors.blue600, colors.ice400);
const CITIBANK = face(colors.blue800, colors.blue300);
const MASTER_CARD = face(colors.tangerine800, colors.tangerine400);
const STRIPE = face(colors.pink700, colors.pink300);
const VISA = face(colors.blue700, colors.yellow400);
const WELLS_FARGO = face(colors.tangerine600, colors.yellow400);

/** The app's own card. */
function LedgerraCardImage(props: VectorAssetProps) {
    // The same id goes into the gradient's definition and into the `url(#…)` fill below; if the
    // two differed, the fill would find no gradient.
    const gradientID = useGradientID();
    // Paint order matters here: the gradient rectangle has the frame's size and corners and covers
    // its plain background, so it must come before the other shapes. The logo is scaled first and
    // then moved, so its corner at 5, 3 lands at 18 + 6.5 = 24.5 and 16 + 3.9 = 19.9.
    return (
        <CardFrame {...props} face={face(colors.green800, colors.green400)}>
            <Defs>
                <LinearGradient id={gradientID} x1="0" y1="0" x2="1" y2="1">
                    <Stop offset="0" stopColor={colors.green700} />
                    <Stop offset="1" stopColor={colors.green800} />
                </LinearGradient>
            </Defs>
            <Rect width={CARD_WIDTH} height={CARD_HEIGHT} rx={14} fill={`url(#${gradientID})`} />
            <Path d="M235 40v94a14 14 0 0 1-14 14H96c60-6 112-44 139-108Z" fill={colors.green400} />
            <Path d="M235 84v50a14 14 0 0 1-14 14h-62c34-12 60-34 76-64Z" fill={colors.green800} opacity={0.25} />
            <G transform="translate(18 16) scale(1.3)">
                <Path d="M5 3h5.5v12.5H19V21H7.5A2.5 2.5 0 0 1 5 18.5V3Z" fill={colors.green400} />
                <Path d="M13 3h3.5A2.5 2.5 0 0 1 19 5.5V13h-6V3Z" fill={colors.green200} />
            </G>
            <Text x={50} y={38} fill={colors.white} fontSize={18} {...bold}>
                Ledgerra
            </Text>
            <Rect x={24} y={64} width={32} height={24} rx={5} fill={colors.yellow300} />
            <Path d="M24 76h32M40 64v24" stroke={colors.yellow600} strokeWidth={1.5} />
        </CardFrame>
    );
}

/**
 * `getIllustration` finds these by key, and text from data is not checked by the compiler, so a
 * renamed key quietly yields undefined there. When the groups are merged, a key here replaces the
 * same key among features or moments, and one among scenes replaces it.
 */
export const cardIllustrations = {
    AmexCardCompanyCardDetail: smallCard('AX', AMEX),
    AmexCardCompanyCardDetailLarge: largeCard('Amex', AMEX),
    BankOfAmericaCompanyCardDetail: smallCard('BA', BANK_OF_AMERICA),
    BankOfAmericaCompanyCardDetailLarge: largeCard('Bank of America', BANK_OF_AMERICA),
    BrexCompanyCardDetail: smallCard('BX', BREX),
    BrexCompanyCardDetailLarge: largeCard('Brex', BREX),
    CapitalOneCompanyCardDetail: smallCard('C1', CAPITAL_ONE),
    CapitalOneCompanyCardDetailLarge: largeCard('Capital One', CAPITAL_ONE),
    ChaseCompanyCardDetail: smallCard('CH', CHASE),
    ChaseCompanyCardDetailLarge: largeCard('Chase', CHASE),
    CitibankCompanyCardDetail: smallCard('CB', CITIBANK),
    CitibankCompanyCardDetailLarge: largeCard('Citibank', CITIBANK),
    MasterCardCompanyCardDetail: smallCard('MC', MASTER_CARD),
    MasterCardCompanyCardDetailLarge: largeCard('Mastercard', MASTER_CARD),
    StripeCompanyCardDetail: smallCard('ST', STRIPE),
    StripeCompanyCardDetailLarge: largeCard('Stripe', STRIPE),
    VisaCompanyCardDetail: smallCard('VI', VISA),
    VisaCompanyCardDetailLarge: largeCard('Visa', VISA),
    WellsFargoCompanyCardDetail: smallCard('WF', WELLS_FARGO),
    WellsFargoCompanyCardDetailLarge: largeCard('Wells Fargo', WELLS_FARGO),

    LedgerraCardImage,
} as const;
