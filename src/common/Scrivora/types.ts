import type {Logger} from '../Logger';

export type Names = Readonly<Record<string, string | undefined>>;

/** What a caller knows and the converter doesn't. */
export type Extras = {
    reportIDToName?: Names;
    accountIDToName?: Names;
    /** What people and rooms without a name are called, in the reader's language. */
    hiddenName?: string;
    /** Is told the attributes of each picture and video that markdown has no place for. */
    cacheVideoAttributes?: (source: string, attributes: string) => void;
    /** Gives those attributes back, by the address of the picture or video. */
    mediaAttributeCache?: Names;
    videoAttributeCache?: Names;
};

export type RuleContext = {
    /** Every typed character stays in the HTML, the marks too. */
    shouldKeepRawInput: boolean;
    extras: Extras;
};

export type Rule = {
    name: string;
    /** A quick look at the text as it was given. Most messages are plain, and no rule runs on them. */
    mayMatch: (text: string) => boolean;
    process: (html: string, context: RuleContext) => string;
};

export type ReplaceOptions = {
    /** Only these rules; all when it is empty. */
    filterRules?: readonly string[];
    disabledRules?: readonly string[];
    shouldEscapeText?: boolean;
    shouldKeepRawInput?: boolean;
    extras?: Extras;
};

export type ConverterLog = Pick<Logger, 'alert'>;
