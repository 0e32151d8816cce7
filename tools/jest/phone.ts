/**
 * The phone of the tests that run with the phone's own files: what the libraries' scripts expect of the
 * native half of a build, in so far as the client uses it. Requests go to a sample service in this process.
 */
import type { FastifyInstance } from 'fastify';
import { NativeModules } from 'react-native';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-reanimated', () => ({
  ...require('react-native-reanimated/mock'),
  interpolate: () => 0,
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');

const events = { addListener() {}, removeListeners() {} };
Object.assign(NativeModules, {
  ReactNativeBlobUtil: { ...events, getConstants: () => ({}), fetchBlob() {}, fetchBlobForm() {} },
  RNCGeolocation: events,
  RNCWebViewModule: {},
  VolumeManager: events,
  VolumeManagerSilentListener: events,
});

const { SharedObject, modules } = globalThis.expo;

class VideoPlayer extends SharedObject {
  play() {}
  pause() {}
  replace() {}
  replaceAsync() {}
}

type Reply = { statusCode: number; body: string };
let service: Promise<FastifyInstance> | undefined;

class NativeResponse extends SharedObject {
  reply!: Reply;
  get status() {
    return this.reply.statusCode;
  }
  text = async () => this.reply.body;
}

class NativeRequest extends SharedObject {
  constructor(private response: NativeResponse) {
    super();
  }
  async start(
    url: string,
    { method, headers }: { method: 'GET' | 'POST'; headers: [string, string][] },
    body: Uint8Array | null,
  ) {
    service ??= require('../../sample-service/server').createServer();
    this.response.reply = await (
      await service!
    ).inject({
      url: url.replace(/^https?:\/\/[^/]+/, ''),
      method,
      headers: Object.fromEntries(headers),
      payload: body ? Buffer.from(body) : undefined,
    });
  }
  cancel() {}
}

Object.assign(modules, {
  ExpoApplication: {
    nativeApplicationVersion: '2.0.2',
    nativeBuildVersion: '187',
    getAndroidId: () => '9f1c3a5be07d4826',
    getIosIdForVendorAsync: async () => '5F3C9A1B-E07D-4826-9C1D-3A5BE07D4826',
  },
  ExpoDevice: { brand: 'Venlora', modelName: 'Phone', osVersion: '15', manufacturer: 'Venlora' },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoMediaLibraryNext: { Album: SharedObject, Asset: SharedObject, Query: SharedObject },
  ExpoNetwork: {
    ...events,
    getNetworkStateAsync: async () => ({ isConnected: true, type: 'WIFI' }),
  },
  ExpoVideo: { VideoPlayer },
});

// It changes its native player while it is loaded, and there is none here.
jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn() }));
