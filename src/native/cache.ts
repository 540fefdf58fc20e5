import BlobUtil from 'react-native-blob-util';

/** Documents and pictures that were downloaded to be shown or saved. Photos that wait for their upload lie there too, and stay. */
const isDownload = (name: string) => /^[\da-f]{40}\.pdf$|^ReactNativeBlobUtilTmp/.test(name);

/** Removes the files that can be fetched again. */
export async function clearCache() {
  const { dirs, ls, unlink } = BlobUtil.fs;
  for (const folder of [dirs.CacheDir, dirs.DocumentDir]) {
    const names = await ls(folder);
    await Promise.all(names.filter(isDownload).map((name) => unlink(`${folder}/${name}`)));
  }
}
