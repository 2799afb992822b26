/*
 * Draws the card picture with a name laid over it, for looking at only, since touches pass
 * through. The name comes from two stored records, the private details and the session, and the
 * text changes when they do.
 */
import {View} from 'react-native';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {colors, StyleVariables} from '@/styles';

const PICTURES = ['LedgerraCardImage'] as const;
const SIZE = {width: StyleVariables.cardPreviewWidth, height: StyleVariables.cardPreviewHeight};
/** On the dark part of the picture, below its chip. */
const NAME = {position: 'absolute', left: 24, width: 122, bottom: 12, color: colors.white} as const;

/** The card as its holder knows it, with their name on it. */
export function CardPreview() {
    const styles = useThemeStyles();
    const {LedgerraCardImage} = useMemoizedLazyIllustrations(PICTURES);
    const [details] = useKorundWithSnapshot(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    // The details can be missing, and the empty object lets the line below fall back to the
    // session.
    const {legalFirstName, legalLastName} = details ?? {};
    // Both names are needed: with a first name alone the email is shown, and without a session
    // nothing.
    const name = legalFirstName && legalLastName ? `${legalFirstName} ${legalLastName}` : (session?.email ?? '');
    return (
        <View pointerEvents="none" style={SIZE}>
            <ImageSVG src={LedgerraCardImage} contentFit="contain" {...SIZE} />
            <Text numberOfLines={2} ellipsizeMode="tail" style={[styles.textStrong, NAME]}>
                {name}
            </Text>
        </View>
    );
}
