import {CONST} from '@/CONST';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';

const {ENCODE_PERCENT_CHARACTER} = CONST.REGEX;

/** The contact method in an address, however often it was encoded on its way. Nothing when it can't be read. */
export function getDecodedContactMethodFromUriParam(parameter: string): string | undefined {
    const tailStart = Math.max(parameter.lastIndexOf('%'), 0);
    const tail = parameter.slice(tailStart);
    let left = tail.match(/25/g)?.length ?? 0;
    const head = parameter.slice(0, tailStart).replace(ENCODE_PERCENT_CHARACTER, (match) => {
        left -= 1;
        return left >= 0 ? '%' : match;
    });
    try {
        return addSMSDomainIfPhoneNumber(decodeURIComponent(head + tail.replace(ENCODE_PERCENT_CHARACTER, '%')));
    } catch {
        return undefined;
    }
}
