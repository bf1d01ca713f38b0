import type { Phone } from './Phone';
import type { Members } from './realm';

const nothing = () => {};
const cache = 'file:///cache/';

interface UploadOptions {
  httpMethod: string;
  headers: HeadersInit;
  sessionType?: string;
}

/** A photo and a document, and the way that they take: they are picked, a photo is made smaller, and both are sent. */
export function fileModules(phone: Phone): Record<string, Members> {
  /** Android clears its cache while photos are made ready and people write, if there is little room. */
  function read(uri: string) {
    if (phone.os === 'android' && uri.startsWith(cache)) throw new Error(`${uri} is gone`);
  }
  class FileOnPhone {
    readonly size = 1000;
    constructor(public uri: string) {}
    validatePath() {}
    create() {}
    async move({ uri }: FileOnPhone) {
      this.uri = this.uri.replace(/.*(?=\/)/, uri.replace(/\/$/, ''));
    }
    /** This file, or those in this folder. */
    get #fetched() {
      return [...phone.fetched].filter((uri) => uri.startsWith(this.uri));
    }
    get exists() {
      return this.#fetched.length > 0;
    }
    delete() {
      for (const uri of this.#fetched) phone.fetched.delete(uri);
    }
  }
  class Asset {
    static async create(uri: string) {
      phone.saved.push(uri);
    }
  }
  class Upload {
    async start(url: string, { uri }: FileOnPhone, { httpMethod, headers, sessionType }: UploadOptions) {
      read(uri);
      const answer = phone.request(url, { method: httpMethod, headers, body: 'picture' });
      // By itself an iPhone waits until the connection is back.
      const waits = phone.os === 'ios' && sessionType !== 'foreground';
      const { status } = await (waits ? answer.catch(() => new Promise<never>(nothing)) : answer);
      return { status };
    }
  }
  const picture = { saveAsync: async () => ({ uri: 'file:///cache/converted.jpg' }), release: nothing };
  const photo = { uri: 'file:///cache/picked.heic', fileName: 'IMG_1.HEIC', width: 4000, height: 3000 };
  const document = { uri: 'file:///cache/picked.pdf', name: '수업.pdf'.normalize('NFD'), size: 2000 };
  const refused = async () => ({ granted: false, canAskAgain: false });
  return {
    ExpoDocumentPicker: { getDocumentAsync: async () => ({ canceled: false, assets: [document] }) },
    ExponentImagePicker: {
      // The phone's own picker opens all the same.
      getCameraPermissionsAsync: refused,
      getMediaLibraryPermissionsAsync: refused,
      launchImageLibraryAsync: async () => ({ canceled: false, assets: [photo] }),
    },
    ExpoImageManipulator: {
      manipulate(uri: string) {
        read(uri);
        return { renderAsync: async () => picture, release: nothing };
      },
    },
    ExpoMediaLibraryNext: {
      Asset,
      Album: Asset,
      Query: Asset,
      requestPermissionsAsync: async () => ({ granted: phone.mayAddPhotos }),
    },
    FileSystem: {
      FileSystemFile: FileOnPhone,
      FileSystemDirectory: FileOnPhone,
      FileSystemUploadTask: Upload,
      cacheDirectory: cache,
      documentDirectory: 'file:///documents/',
      async downloadFileAsync(url: string, { uri }: FileOnPhone) {
        // So strict is Java.
        const wrong = phone.os === 'android' && [url, uri].find((one) => /[\s[\]{}|\\^`"<>]/.test(one));
        if (wrong) throw new Error(`${wrong} is no address`);
        phone.fetched.add(uri);
        if (phone.isFull) throw new Error('The disk is full');
        return uri;
      },
    },
  };
}
