import {type CSSProperties, memo} from 'react';
import {getFormats, getRunTypes, type Run} from '@/common/liveMarkdown';
import {useTheme} from '@/hooks/look/useTheme';
import {FontUtils, type ThemeColors, UPRIGHT_TEXT_FAMILY} from '@/styles';
import {getRunLook} from './getRunLook';

const ZERO_WIDTH_SPACE = '\u200B';
const MARKS = getFormats('syntax');
const LINE: CSSProperties = {unicodeBidi: 'plaintext'};

/** The browser slants this family itself, which keeps each letter's width. */
const SLANTED: CSSProperties = {fontStyle: 'italic', fontFamily: `"${UPRIGHT_TEXT_FAMILY}", ${FontUtils.fontFamily.platform.LEDGERRA_NEUE.fontFamily}`};

/** The caret and the selection lie below the mirror, and must shine through. */
const TINTED: CSSProperties = {backgroundColor: 'color-mix(in srgb, currentColor 14%, transparent)', borderRadius: 3};

/** Other letters come from the system's fonts, whose italics have other widths. */
const BEYOND_OUR_FONT = /[\u0250-\u1DFF\u2100-\uFFFF]/;

const stylesByTheme = new WeakMap<ThemeColors, Map<number, CSSProperties>>();

/** Nothing here may change the width of a letter, or the caret would stand beside it. */
function getRunStyle({formats, text}: Run, theme: ThemeColors, canSlant: boolean): CSSProperties {
    const isSlantable = canSlant && !BEYOND_OUR_FONT.test(text);
    const key = isSlantable ? formats : -formats;
    const styles = stylesByTheme.get(theme) ?? new Map<number, CSSProperties>();
    let style = styles.get(key);
    if (!style) {
        const {paint, isBold, isItalic} = getRunLook(getRunTypes(formats), theme);
        style = {...paint, ...(paint.backgroundColor && TINTED), ...(isBold && {WebkitTextStrokeWidth: '0.7px'}), ...(isItalic && isSlantable && SLANTED)};
        stylesByTheme.set(theme, styles.set(key, style));
    }
    return style;
}

function splitIntoLines(runs: readonly Run[]): Run[][] {
    let line: Run[] = [];
    const lines = [line];
    for (const {text, formats} of runs) {
        for (const [index, piece] of text.split('\n').entries()) {
            if (index > 0) {
                line = [];
                lines.push(line);
            }
            const last = line.at(-1);
            // Blanks look the same in the colour of marks, and a text full of formats needs only half of the elements.
            if (last && (last.formats === formats || (last.formats === MARKS && !formats && !piece.trim()))) {
                last.text += piece;
            } else if (piece) {
                line.push({text: piece, formats});
            }
        }
    }
    return lines;
}

type MirrorProps = {runs: readonly Run[]; canSlant: boolean};

const isSameLine = (a: MirrorProps, b: MirrorProps) =>
    a.canSlant === b.canSlant &&
    a.runs.length === b.runs.length &&
    a.runs.every(({text, formats}, index) => text === b.runs[index]?.text && formats === b.runs[index].formats);

const Line = memo(function Line({runs, canSlant}: MirrorProps) {
    const theme = useTheme();
    return (
        <div style={LINE}>
            {runs.map((run, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a run is nothing but its place
                <span key={index} style={run.formats ? getRunStyle(run, theme, canSlant) : undefined}>
                    {run.text}
                </span>
            ))}
            {!runs.length && <span>{ZERO_WIDTH_SPACE}</span>}
        </div>
    );
}, isSameLine);

/** The formatted copy of a field's text, for browsers: an element for each line, so that a key redraws only its own. */
export function Mirror({runs, canSlant}: MirrorProps) {
    // biome-ignore lint/suspicious/noArrayIndexKey: a line is nothing but its place
    return splitIntoLines(runs).map((line, index) => <Line key={index} runs={line} canSlant={canSlant} />);
}
