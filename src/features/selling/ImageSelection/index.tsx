/*
 * Lets the user pick photos and hands them to the next step of one of two flows. A press on a tile
 * passes the sign-in check, then the picker opens the camera or the gallery and calls `goOn` with
 * the photos. `goOn` puts them in the store and moves on, to `ImageEdition` for a new product or
 * back to `RequestChangeReason` for an exchange. `isChangeRequest` also removes what concerns
 * selling only: the tips, the headline and the dialog for pending showrooms.
 */
import { StyleSheet, View } from 'react-native';
import { hasPartnerRole, hasRole } from '~/base/roles';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { backTo, navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import type { PickedPhoto } from '~/platform/gallery.types';
import { useStillInView } from '~/platform/inView';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setProductImagesToChange } from '~/state/order/exchangeCreators';
import { selectImagesForSelling } from '~/state/sell/creators';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PageHeader } from '../shared/PageHeader';
import { MOST_PHOTOS, usePhotoPicker } from '../shared/usePhotoPicker';
import { Headline } from './Headline';
import { PartnerProgramInviteCard } from './PartnerProgramInviteCard';
import { PhotoPermissionDenied } from './PhotoPermissionDenied';
import { PhotoTile } from './PhotoTile';
import { ShowroomPendingModal } from './ShowroomPendingModal';
import { photoTips } from './tips';

interface ImageSelectionProps {
  /** The photos are for an exchange: they show why the user sends a product back. */
  isChangeRequest?: boolean;
}

/** Lets the user take or choose photos, for a new product or for an exchange. */
export default function ImageSelection({ isChangeRequest = false }: ImageSelectionProps) {
  // `countImages` is the number of photos that the exchange already has, and 0 if it isn't given.
  // `index` isn't used here, only handed back with the photos.
  const { countImages = 0, index } = useParams<'ImageSelection'>();
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const { isAuthenticated } = useAuthGuard();
  const { hasCameraPermission, hasMediaPermission } = useAppSelector(({ permissions }) => permissions);
  const roles = useAppSelector(({ auth }) => auth.statsPrivate?.roles);
  const isInvited = !hasPartnerRole(roles) && !hasRole({ roles }, 'ROLE_SHOWROOM', 'ROLE_SHOWROOM_PENDING');

  // In both branches the photos are stored before the route changes, so the next page finds them
  // there when it opens.
  const goOn = (photos: PickedPhoto[]) => {
    // The user has left the page while the photos were being read.
    if (!isStillInView()) return;
    if (isChangeRequest) {
      dispatch(setProductImagesToChange(photos));
      backTo('RequestChangeReason', { index });
    } else {
      dispatch(selectImagesForSelling(photos));
      navigate('ImageEdition');
    }
  };
  // Photos sent earlier use up the limit: with a limit of 6 and 4 photos present, 2 more can be
  // picked.
  const picker = usePhotoPicker(MOST_PHOTOS - countImages, goOn);
  // Wraps an opener so that signing in is checked at the moment of the press, not when the page is
  // drawn. A guest goes to the sign-in page and the picker isn't opened.
  const forMembers = (open: () => Promise<void>) => () =>
    isAuthenticated() ? open() : navigate('Auth', { screen: 'LoginOrRegister' });

  // Only an explicit `false` hides the tiles, so a permission that hasn't been asked for yet
  // doesn't count as refused. `picker.dialog` stands outside that choice and can be shown in
  // either case.
  return (
    <ScreenSafeArea>
      <PageHeader
        title="Elegí las fotos"
        back={isChangeRequest ? undefined : () => navigate('Home')}
        tips={isChangeRequest ? undefined : photoTips}
      />
      {hasCameraPermission === false || hasMediaPermission === false ? (
        <PhotoPermissionDenied />
      ) : (
        <ScrollArea contentContainerStyle={styles.content}>
          <TextBanner location={BannerLocation.SELLING_LOCATIONS} marginHorizontal={20} />
          {!isChangeRequest && <Headline />}
          <View style={styles.tiles}>
            <PhotoTile text="Sacar foto" icon="camera/camera-red" onPress={forMembers(picker.openCamera)} />
            <PhotoTile
              text="Abrir galería"
              icon="images"
              loading={picker.isGalleryOpen}
              onPress={forMembers(picker.openGallery)}
            />
          </View>
          {isInvited && <PartnerProgramInviteCard />}
        </ScrollArea>
      )}
      {picker.dialog}
      {!isChangeRequest && <ShowroomPendingModal />}
    </ScreenSafeArea>
  );
}

/**
 * `flexGrow` with centring puts short content in the middle of the page, while longer content can
 * still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', rowGap: 30, paddingVertical: 20 },
  tiles: { flexDirection: 'row', columnGap: 12, marginHorizontal: 20 },
});
