/*
 * Runs clear as on Android against a mocked file system and checks what is left. The mock is a
 * single Set of paths shared by all Directory objects; a folder exists only while some path lies
 * in it.
 */
import { Platform } from 'react-native';
import { keptFiles } from '.';

const CACHE = 'file:///cache';
const APP = 'file:///sdcard/files';
/**
 * Jest lets a mock factory use an outer variable only when its name begins with "mock".
 */
const mockFiles = new Set<string>();

jest.mock('expo-file-system', () => {
  class Directory {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    /**
     * The added slashes compare whole names: "/a/bc" is not inside "/a/b". A file counts as inside
     * itself, so one class serves for files and folders.
     */
    inside = () => [...mockFiles].filter((file) => `${file}/`.startsWith(`${this.uri}/`));
    get exists() {
      return this.inside().length > 0;
    }
    list = () => this.inside().map((file) => new Directory(file));
    delete() {
      // Makes clear ask whether a folder exists first; this test puts nothing into
      // ImageManipulator.
      if (!this.exists) throw new Error('There is no such file.');
      for (const file of this.inside()) mockFiles.delete(file);
    }
  }
  return { Directory, File: Directory, Paths: { cache: 'file:///cache' } };
});
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { fs: { dirs: { SDCardDir: '/sdcard/files' } } },
}));

test('photos and opened reports go, wherever a phone keeps them; what is not of the person stays', async () => {
  const others = [`${CACHE}/image_manager_disk_cache/journal`, `${APP}/settings`];
  for (const file of [`${CACHE}/ImagePicker/1.jpg`, `${CACHE}/fetched/report.pdf`, `${APP}/image-2.jpg`, ...others]) {
    mockFiles.add(file);
  }
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await keptFiles.clear()).toBe('done');
  expect([...mockFiles]).toEqual(others);
});
