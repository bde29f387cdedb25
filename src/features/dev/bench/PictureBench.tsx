/*
 * Tries picking, compressing and uploading a picture by hand. The three steps share one uri: the
 * picker sets it, compression replaces it, and the upload sends whatever it holds at that moment.
 * The size printed in the state therefore shows what a compression gained.
 */
import { useState } from 'react';

import { apiClient, getErrorMessage } from '@/api';
import { CustomImagePicker } from '@/components/pictures/CustomImagePicker';
import { StoredImage } from '@/components/pictures/StoredImage';
import { files } from '@/platform/files/files';
import { smartCompressImage, uploadFile } from '@/services/pictures';

import { Bench, BenchButtons } from './parts';

export function PictureBench() {
  const [isOpen, setIsOpen] = useState(false);
  // Empty means no picture, so neither a preview is drawn nor a size asked for.
  const [uri, setUri] = useState('');
  const [result, setResult] = useState('');
  const upload = async () => {
    try {
      const form = await apiClient.createForm({
        file: { uri, type: 'image/jpeg', name: 'bench.jpg' },
        folder: 'feedback',
      });
      const { data } = await uploadFile(form);
      setResult(data?.url ?? '');
    } catch (error) {
      // The address and the error message share one field, so the newest outcome replaces the
      // last.
      setResult(getErrorMessage(error));
    }
  };
  return (
    <Bench title="Pictures" state={{ uri, bytes: uri && files.sizeOf(uri), result }}>
      <BenchButtons
        actions={{
          // Compression that gives null or undefined empties the uri, and the preview goes with
          // it.
          Choose: () => setIsOpen(true),
          'Compress to 50 KB': async () => setUri((await smartCompressImage(uri, 50_000)) ?? ''),
          Upload: upload,
        }}
      />
      {uri ? (
        <StoredImage uri={uri} style={{ height: 160 }} contentFit="contain" aria-label="Chosen" />
      ) : null}
      <CustomImagePicker
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onImageSelected={setUri}
      />
    </Bench>
  );
}
