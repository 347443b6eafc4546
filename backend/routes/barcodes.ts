import type { FastifyInstance } from 'fastify';
import { Refusal } from '../refusal';

const PATH = '/barcodes/voucher.png';

/** The app shows what follows the first "=" as the voucher's code. */
export const barcodeAddress = (address: string, code: string) => `${address}${PATH}?code=${encodeURIComponent(code)}`;

/** Draws a voucher's code as a QR code, on the white margin that scanners need. */
export const serveBarcodes = (server: FastifyInstance) =>
  void server.get<{ Querystring: { code?: unknown } }>(PATH, async ({ query: { code } }, reply) => {
    if (typeof code !== 'string' || !/^.{1,100}$/.test(code)) throw new Refusal('This is no voucher code.', 400);
    // Loaded late: the library is large, and most runs of the server draw no barcode.
    const { toBuffer } = require('bwip-js/node') as { toBuffer: (options: object) => Promise<Buffer> };
    const picture = await toBuffer({ bcid: 'qrcode', text: code, scale: 8, padding: 8, backgroundcolor: 'FFFFFF' });
    return reply.type('image/png').send(picture);
  });
