/*
 * Opens the photo library or the camera and turns the picker's answer into the app's own records.
 * Both launches go through `inTurn`, and the records are built only after it resolves. Cancelling
 * isn't an error: it gives an empty list or undefined.
 */
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
} from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { devToolClient } from './devTool';
import type { Gallery, PickedPhoto } from './gallery.types';
import { inTurn } from './modalTurn';

const asPicked = ({ uri, width, height, ...asset }: ImagePickerAsset): PickedPhoto => ({
  uri,
  width,
  height,
  name: asset.fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
  type: asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg'),
  size: asset.fileSize ?? 0,
});

export const gallery: Gallery = {
  choose: async (limit, videos) => {
    const { assets } = await inTurn(
      () =>
        launchImageLibraryAsync({
          mediaTypes: videos ? ['images', 'videos'] : ['images'],
          allowsMultipleSelection: limit !== 1,
          selectionLimit: limit,
          orderedSelection: true,
          // Otherwise iPhones return HEIC photos, which the server doesn't accept.
          preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
        }),
      true,
    );
    return (assets ?? []).map(asPicked);
  },
  take: async (keep) => {
    const { assets } = await inTurn(() => launchCameraAsync({ mediaTypes: ['images'] }), true);
    // Undefined after a cancelled camera, and then nothing is saved below.
    const taken = assets?.map(asPicked)[0];
    try {
      if (keep && taken) await Asset.create(taken.uri);
    } catch (error) {
      // The photo isn't in the user's gallery, but the app can use it all the same.
      devToolClient.error('not kept:', error);
    }
    return taken;
  },
};
