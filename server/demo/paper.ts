// The demo's files are made here, so that none is kept in the project.
import {createCanvas, GlobalFonts} from '@napi-rs/canvas';

const FONT = 'Till';
const WIDTH = 600;
const PAPER = {left: 70, top: 50, width: 460, padding: 30};
const LINE_HEIGHT = 34;
const COLUMNS = 30;
const TAX_RATE = 0.08;

export type Purchase = {merchant: string; amount: number; category: string; day: string};

/**
 * Twenty characters for the label, cut if longer, and ten for the amount, aligned right: 3480
 * cents become `34.80` after five spaces.
 */
const row = (label: string, cents: number) => label.slice(0, 20).padEnd(20) + (cents / 100).toFixed(2).padStart(COLUMNS - 20);
/**
 * Padding only the left is enough to centre: `Thank you!` has 10 characters, is padded to 20, and
 * so starts after 10 spaces.
 */
const centred = (text: string) => text.padStart((COLUMNS + text.length) / 2);

function writeLines({merchant, amount, category, day}: Purchase): string[] {
    // The amount includes the tax. 3480 gives 3222 net, and the tax is the remaining 258, so that
    // the two lines add up to the total in spite of rounding.
    const net = Math.round(amount / (1 + TAX_RATE));
    const rule = '-'.repeat(COLUMNS);
    const heading = [centred(merchant.toUpperCase()), centred('12 Harbour Street'), '', `${day}  12:41    No. ${1000 + (amount % 9000)}`];
    const sums = [row(`1 ${category}`, net), row('Tax 8%', amount - net), rule, row('TOTAL USD', amount), row('Card **** 4417', amount)];
    return [...heading, rule, ...sums, '', centred('Thank you!')];
}

/**
 * Keyed by the printed lines, so equal slips are drawn once per process. Callers get the same
 * array and must not change its bytes.
 */
const receipts = new Map<string, Uint8Array>();

/** A photo of a till's slip on a table, as a JPEG. */
export function drawReceipt(purchase: Purchase): Uint8Array {
    const lines = writeLines(purchase);
    const known = receipts.get(lines.join());
    if (known) {
        return known;
    }
    if (!GlobalFonts.has(FONT)) {
        GlobalFonts.registerFromPath(
            require.resolve('@expo-google-fonts/jetbrains-mono/package.json').replace('package.json', '400Regular/JetBrainsMono_400Regular.ttf'),
            FONT,
        );
    }
    // Four more lines than the text needs: one above it, and the rest below for the bars.
    const paperHeight = (lines.length + 4) * LINE_HEIGHT;
    const canvas = createCanvas(WIDTH, paperHeight + 2 * PAPER.top);
    const pen = canvas.getContext('2d');
    pen.fillStyle = '#7a6552';
    pen.fillRect(0, 0, canvas.width, canvas.height);
    pen.translate(PAPER.left, PAPER.top);
    // A tilt between -0.02 and 0.02 radians, chosen by the amount. It comes after the translation,
    // so the paper turns about its own corner, and the text and bars turn with it.
    pen.rotate(((purchase.amount % 5) - 2) / 100);
    pen.fillStyle = '#fbf9f3';
    pen.fillRect(0, 0, PAPER.width, paperHeight);
    pen.fillStyle = '#2b2b2b';
    pen.font = `22px ${FONT}`;
    for (const [index, line] of lines.entries()) {
        pen.fillText(line, PAPER.padding, (index + 2) * LINE_HEIGHT);
    }
    // Bars are 1 to 5 pixels wide and begin 7 apart, so they cannot touch.
    for (let bar = 0; bar < 40; bar += 1) {
        pen.fillRect(90 + bar * 7, paperHeight - 70, 1 + ((purchase.amount + bar * bar) % 5), 44);
    }
    const picture = canvas.toBuffer('image/jpeg', 80);
    receipts.set(lines.join(), picture);
    return picture;
}
