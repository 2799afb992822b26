/*
 * Runs a text through an ordered list of rules, each taking the HTML so far and giving back more
 * of it, and hands the way back from HTML to separate readers. The instance holds only the rule
 * lists and the depth limit, while the logger is static and shared by every instance. The link
 * methods build on replace: they convert with the link rule alone and read the addresses from the
 * anchors it wrote.
 */
import {escapeText} from '../htmlEntities';
import {Logger} from '../Logger';
import {htmlToMarkdown} from './htmlToMarkdown';
import {htmlToText} from './htmlToText';
import {RAW_INPUT_RULES, RULES} from './rules';
import {MAX_QUOTE_DEPTH} from './rules/lines';
import {LINK_ATTRIBUTES} from './rules/links';
import {containsNonPairTag, type TruncateOptions, truncateHTML} from './truncateHTML';
import type {ConverterLog, Extras, ReplaceOptions, Rule} from './types';

const EXTRAS_DEFAULT: Extras = {};
/**
 * Fits only anchors with the href first and LINK_ATTRIBUTES right behind it, so it has to change
 * together with toLinkAttributes in the link rules.
 */
const LINK_START = new RegExp(`<a href="([^"]*)" ${LINK_ATTRIBUTES}>`, 'g');

/** Converts between the markdown that people type, chat HTML and plain text. */
export class Scrivora {
    static Log: ConverterLog = new Logger({
        serverLoggingCallback: () => Promise.resolve(),
        clientLoggingCallback: (message) => console.warn(message),
        isDebug: true,
    });

    /**
     * Instances that exist already use the new logger too, since it is looked up at each call.
     */
    static setLogger(logger: ConverterLog): void {
        Scrivora.Log = logger;
    }

    readonly rules: readonly Rule[] = RULES;

    readonly shouldKeepWhitespaceRules: readonly Rule[] = RAW_INPUT_RULES;

    readonly maxQuoteDepth = MAX_QUOTE_DEPTH;

    /**
     * A filter picks from the full list even for raw input, so naming newline there brings that
     * rule back. An empty filter means no filter, and disabled names are taken out last. Filtering
     * keeps the order of the list, which the rules depend on.
     */
    getHtmlRuleset(filterRules: readonly string[] = [], disabledRules: readonly string[] = [], shouldKeepRawInput = false): readonly Rule[] {
        const allRules = shouldKeepRawInput ? this.shouldKeepWhitespaceRules : this.rules;
        const rules = filterRules.length ? this.rules.filter(({name}) => filterRules.includes(name)) : allRules;
        return disabledRules.length ? rules.filter(({name}) => !disabledRules.includes(name)) : rules;
    }

    /** Markdown to chat HTML. When a rule fails, the text comes back escaped and without any formatting. */
    replace(
        text: string,
        {filterRules, disabledRules, shouldEscapeText = true, shouldKeepRawInput = false, extras = EXTRAS_DEFAULT}: ReplaceOptions = {},
    ): string {
        const escaped = shouldEscapeText ? escapeText(text) : text;
        try {
            const context = {shouldKeepRawInput, extras};
            // Some rules compare a whole line with fixed text, such as a fence, and a carriage
            // return at its end would spoil that.
            const source = shouldEscapeText && !shouldKeepRawInput && escaped.includes('\r') ? escaped.replace(/\r\n?/g, '\n') : escaped;
            let html = source;
            for (const rule of this.getHtmlRuleset(filterRules, disabledRules, shouldKeepRawInput)) {
                // The test looks at the source, not at the HTML so far, so tags written by an
                // earlier rule don't by themselves set off a later one.
                if (rule.mayMatch(source)) {
                    html = rule.process(html, context);
                }
            }
            return html;
        } catch (error) {
            Scrivora.Log.alert('Error replacing text with html in Scrivora.replace', {error});
            return escaped;
        }
    }

    /** The markdown that `replace` makes this HTML of. Tags that markdown has no marks for leave their text. */
    htmlToMarkdown(html: string, extras = EXTRAS_DEFAULT): string {
        return htmlToMarkdown(html, extras, Scrivora.Log);
    }

    htmlToText(html: string, extras = EXTRAS_DEFAULT): string {
        return htmlToText(html, extras, Scrivora.Log);
    }

    /** The addresses of the links in brackets, as they stand in the HTML: "&" is "&amp;". */
    extractLinksInMarkdownComment(comment: string): string[] | undefined {
        try {
            return Array.from(this.replace(comment, {filterRules: ['link']}).matchAll(LINK_START), ([, href = '']) => href);
        } catch (error) {
            Scrivora.Log.alert('Error parsing url in Scrivora.extractLinksInMarkdownComment', {error});
            return undefined;
        }
    }

    /**
     * Compares addresses only, so a link with a new label counts as kept. An address that stood
     * twice in the old comment is returned twice. If the new comment can't be read, the set is
     * empty and every old link counts as removed.
     */
    getRemovedMarkdownLinks(oldComment: string, newComment: string): string[] {
        const keptLinks = new Set(this.extractLinksInMarkdownComment(newComment));
        return (this.extractLinksInMarkdownComment(oldComment) ?? []).filter((link) => !keptLinks.has(link));
    }

    containsNonPairTag(html: string): boolean {
        return containsNonPairTag(html);
    }

    truncateHTML(html: string, limit: number, options?: TruncateOptions): string {
        return truncateHTML(html, limit, options);
    }
}
