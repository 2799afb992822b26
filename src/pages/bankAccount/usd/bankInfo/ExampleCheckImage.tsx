/*
 * Draws the sample check in the reader's language, with Spanish as the one special case.
 */
import {CONST} from '@/CONST';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

const HEIGHT = 170;

/** Where a check has the two numbers. */
export function ExampleCheckImage() {
    const {ExampleCheckEN, ExampleCheckES} = useThemeIllustrations();
    // Until a preferred language is stored the default applies; languages other than Spanish get
    // the English picture.
    const [locale = CONST.LOCALES.DEFAULT] = useKorund(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    return <ImageSVG src={locale === CONST.LOCALES.ES ? ExampleCheckES : ExampleCheckEN} width="100%" height={HEIGHT} />;
}
