import { apiClient, type ApiResponse, getErrorMessage, type UploadedFile } from '@/api';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { pictures } from '@/platform/pictures/pictures';

const log = createLog('FileService');

const MB = 1024 * 1024;

/** The larger the file, the harder it is pressed. */
function firstTry(sizeBytes: number) {
  if (sizeBytes > 10 * MB) return { resizeToWidth: 800, quality: 0.5 };
  if (sizeBytes > 5 * MB) return { resizeToWidth: 900, quality: 0.6 };
  return { resizeToWidth: 1000, quality: 0.7 };
}

/** Not every picture tells its size: then its bytes do. Fails when there is none. */
const getSize = async (uri: string) => files.sizeOf(uri) || (await files.readBytes(uri)).length;

/**
 * Gives a picture of about `maxSize` bytes at most: the given one when it is small enough, else a new
 * JPEG; null when that fails.
 */
export async function smartCompressImage(uri: string, maxSize = 2 * MB): Promise<string | null> {
  try {
    const size = await getSize(uri);
    if (size <= maxSize) return uri;
    const first = await pictures.change(uri, firstTry(size));
    if ((await getSize(first.uri)) <= maxSize) return first.uri;
    const second = await pictures.change(first.uri, { resizeToWidth: 600, quality: 0.5 });
    files.delete(first.uri);
    return second.uri;
  } catch (error) {
    log.error('图片处理失败:', error);
    return null;
  }
}

/** Sends a form with "file" and "folder", made by the client's `createForm`. */
export async function uploadFile(form: FormData): Promise<ApiResponse<UploadedFile>> {
  try {
    return await apiClient.uploadFile(form);
  } catch (error) {
    log.error('上传文件失败:', getErrorMessage(error));
    throw error;
  }
}
