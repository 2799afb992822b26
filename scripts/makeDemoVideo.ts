/** Draws the demo's short video: `tsx scripts/makeDemoVideo.ts` writes server/demo/metronome.mp4. It needs `ffmpeg` on the path. */
import {execFileSync} from 'node:child_process';
import {join} from 'node:path';
import {createCanvas} from '@napi-rs/canvas';

const [WIDTH, HEIGHT, SECONDS, FRAMES_A_SECOND] = [640, 360, 12, 20];

const canvas = createCanvas(WIDTH, HEIGHT);
const pen = canvas.getContext('2d');

/** A metronome that beats once a second, above a dot for each second that has gone. */
function drawFrame(time: number): Buffer {
    pen.fillStyle = '#f6e7c8';
    pen.fillRect(0, 0, WIDTH, HEIGHT);
    pen.fillStyle = '#8a5a3c';
    pen.beginPath();
    for (const [x, y] of [
        [290, 50],
        [350, 50],
        [410, 290],
        [230, 290],
    ] as const) {
        pen.lineTo(x, y);
    }
    pen.fill();

    pen.save();
    pen.translate(320, 260);
    pen.rotate(0.5 * Math.cos(Math.PI * time));
    pen.fillStyle = '#20302a';
    pen.fillRect(-3, -200, 6, 200);
    pen.fillStyle = '#f2b134';
    pen.fillRect(-15, -160, 30, 26);
    pen.restore();

    for (let second = 0; second < SECONDS; second++) {
        pen.fillStyle = second <= time ? '#1f8a5b' : '#dcc9a3';
        pen.beginPath();
        pen.arc(155 + second * 30, 325, 8, 0, 2 * Math.PI);
        pen.fill();
    }
    return canvas.toBuffer('image/png');
}

const frames = Array.from({length: SECONDS * FRAMES_A_SECOND}, (_, index) => drawFrame(index / FRAMES_A_SECOND));
const ticks = `aevalsrc='0.4*sin(2*PI*1200*t)*exp(-60*mod(t,1))':s=22050:d=${SECONDS}`;
const inputs = ['-f', 'image2pipe', '-framerate', `${FRAMES_A_SECOND}`, '-i', '-', '-f', 'lavfi', '-i', ticks];
// What every phone and browser plays, with its index in front.
const format = '-c:v libx264 -profile:v main -pix_fmt yuv420p -crf 30 -g 40 -c:a aac -b:a 16k -movflags +faststart'.split(' ');
execFileSync('ffmpeg', ['-y', '-v', 'error', ...inputs, ...format, join(__dirname, '../server/demo/metronome.mp4')], {input: Buffer.concat(frames)});
