import { connectivity } from '#/platform/connectivity';
import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { setIsConnected } from '#/state/device';
import { store } from '#/state/store';
import { addOnlineConnectionListener } from './addOnlineConnectionListener';
import { httpHandlers } from './httpHandlers';
import { httpRequest } from './httpRequest';
import { type Bytes, deviceFields, type Fields, type RequestData } from './requestData';
import { isReply, RequestFailure } from './requestFailure';
import { type ServerResponse, ServerResponseKeys } from './responseKeys';

export type RequestOptions = {
  /** An entry of `Endpoints`, with an id or a query where the call takes one. */
  endpoint: string;
  headers?: Record<string, string>;
  /** A server other than the back-end. No device data is sent to it. */
  baseUrl?: string;
  ignoreCache?: boolean;
  shouldSkipIsConnectedCheck?: boolean;
} & (
  | {
      /** The fields of a POST. A GET sends none. */
      body?: Fields;
      /** Sends the fields as JSON, without the app's standard headers. */
      raw?: boolean;
      isBinary?: false;
    }
  | { body: Bytes; isBinary: true; raw?: false }
);

type RequestFunction = {
  /** The whole reply; false while the device is offline. */
  <Reply = ServerResponse>(options: RequestOptions, unwrap?: false): Promise<Reply | false>;
  /** The result in the reply's first slot; undefined while the device is offline. */
  <Result>(options: RequestOptions, unwrap: true): Promise<Result | undefined>;
};

const reconnect = () => {
  // Without a session the request would be refused, which would navigate away from the sign-in form.
  if (!store.getState().token.token) return;
  // Ignored: `initApp` reports its own failures.
  httpHandlers.initApp().catch(() => {});
};

const onFailure = (failure: RequestFailure, { baseUrl, shouldSkipIsConnectedCheck }: RequestOptions) => {
  const { isConnected } = store.getState().device;
  if (isConnected && !baseUrl) throw failure;
  if (!isConnected || shouldSkipIsConnectedCheck) return false;
  const { kind, status, data } = failure;
  // Another server may be unreachable while the device is online, so ask the platform.
  if (status === undefined) {
    const now = connectivity.now();
    store.dispatch(setIsConnected(now.isConnected));
    if (!now.isConnected) addOnlineConnectionListener(reconnect);
  }
  throw new RequestFailure(kind, 'An unexpected error has occurred, please try again later.', status, data);
};

const dataOf = ({ baseUrl, body, raw, isBinary }: RequestOptions): RequestData =>
  isBinary
    ? { data: body, isBinary }
    : { data: { ...body, ...(!baseUrl && deviceFields(DeviceInfoAccessor.getBundleVer())) }, raw };

const apiRequest = async (method: 'get' | 'post', options: RequestOptions) => {
  const { endpoint, headers, baseUrl, ignoreCache } = options;
  try {
    return await httpRequest(endpoint, method, {
      headers,
      baseURL: baseUrl,
      cache: { ignoreCache },
      ...(method === 'post' && dataOf(options)),
    });
  } catch (error) {
    return onFailure(error as RequestFailure, options);
  }
};

const requestFunction = (method: 'get' | 'post') =>
  (async (options: RequestOptions, unwrap = false) => {
    const reply = await apiRequest(method, options);
    if (unwrap) return isReply(reply) ? reply[ServerResponseKeys.CALL_RESPONSE] : undefined;
    if (typeof reply === 'string' && reply !== '') throw new RequestFailure('badReply', 'This is no reply.', 200);
    return reply;
  }) as RequestFunction;

/** For services that make a single call. Query APIs use `httpBaseQuery`. */
export const apiGet = requestFunction('get');
export const apiPost = requestFunction('post');
