import { Capacitor, type PluginListenerHandle, registerPlugin } from '@capacitor/core';
import { Directory, Filesystem } from '@capacitor/filesystem';
import { addressOf, decoded, type HttpReply, type HttpRequest, type HttpSend, NoReplyError } from './http.ts';

interface PhoneRequest {
  readonly method: string;
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  /** Of two ways to say what to send: a text, or the path of a file in the cache. */
  readonly body?: string;
  readonly file?: string;
}

type PhoneReply = HttpReply & { readonly body: string };

/** `BackendHttp.kt` and `BackendHttp.swift`. It fails with the code "timeout" or "connection". */
interface BackendHttpPlugin {
  send(request: PhoneRequest): Promise<PhoneReply>;
  /** How much of a file has been sent, from 0 to 1. */
  addListener(
    event: 'sent',
    listener: (progress: { file: string; share: number }) => void,
  ): Promise<PluginListenerHandle>;
}

const backendHttp = registerPlugin<BackendHttpPlugin>('BackendHttp');

/** The native code may set and read the headers that browsers keep from scripts. */
export const sendFromPhone: HttpSend = async ({ method, url, query, headers, body, onProgress }) => {
  const request = { method, url: addressOf({ url, query }), headers };
  try {
    const reply = await (body instanceof FormData ? sendForm(request, body, onProgress) : sendRecord(request, body));
    return { ...reply, body: decoded(reply.body) };
  } catch (error) {
    if (error instanceof NoReplyError) throw error;
    throw new NoReplyError(Object(error).code === 'timeout' ? 'timeout' : 'connection');
  }
};

function sendRecord(request: PhoneRequest, body: unknown): Promise<PhoneReply> {
  if (body == null) return backendHttp.send(request);
  const headers = { ...request.headers, 'content-type': 'application/json' };
  return backendHttp.send({ ...request, headers, body: JSON.stringify(body) });
}

const uploads = { path: 'uploads', directory: Directory.Cache };

/** The system may have ended the app during an upload. What is left of it, say a photo of papers, goes at the start. */
const leftoversGone = Capacitor.isNativePlatform()
  ? Filesystem.rmdir({ ...uploads, recursive: true }).catch(() => undefined)
  : undefined;

/** By way of a file: a film would not fit into a message to the native code. */
async function sendForm(request: PhoneRequest, form: FormData, onProgress: HttpRequest['onProgress']) {
  const written = writeDown(form);
  const headers = { ...request.headers, 'content-type': written.type };
  const file = `${uploads.path}/${crypto.randomUUID()}.form`;
  const place = { ...uploads, path: file };
  const progress = await backendHttp.addListener('sent', sent => sent.file === file && onProgress?.(sent.share));
  try {
    await leftoversGone;
    await write(written, place).catch(() => {
      // The phone is full, or what was to be sent is gone.
      throw new NoReplyError('unsent');
    });
    return await backendHttp.send({ ...request, headers, file });
  } finally {
    void progress.remove();
    Filesystem.deleteFile(place).catch(() => undefined);
  }
}

/** As browsers send it. Some web views of iPhones can't write a form down themselves once a file is in it. */
function writeDown(form: FormData): Blob {
  const boundary = crypto.randomUUID();
  const parts = [...form].flatMap(([name, value]) => {
    const head = `--${boundary}\r\nContent-Disposition: form-data; name="${escaped(name)}"`;
    if (typeof value === 'string') return [`${head}\r\n\r\n${inLines(value)}\r\n`];
    const type = value.type || 'application/octet-stream';
    return [`${head}; filename="${escaped(value.name)}"\r\nContent-Type: ${type}\r\n\r\n`, value, '\r\n'];
  });
  return new Blob([...parts, `--${boundary}--\r\n`], { type: `multipart/form-data; boundary=${boundary}` });
}

const inLines = (text: string): string => text.replace(/\r\n?|\n/g, '\r\n');
const escaped = (name: string): string => inLines(name).replaceAll('\r\n', '%0D%0A').replaceAll('"', '%22');

/** Three bytes make four letters, so that the pieces fit together. */
const pieceSize = 3 * 2 ** 18;

async function write(content: Blob, place: { path: string; directory: Directory }): Promise<void> {
  for (let start = 0; start < content.size; start += pieceSize) {
    const data = await asBase64(content.slice(start, start + pieceSize));
    if (start) await Filesystem.appendFile({ ...place, data });
    else await Filesystem.writeFile({ ...place, data, recursive: true });
  }
}

async function asBase64(piece: Blob): Promise<string> {
  let bytes = '';
  for (const byte of new Uint8Array(await piece.arrayBuffer())) bytes += String.fromCharCode(byte);
  return btoa(bytes);
}
