/*
 * Stacks the samples of what relies on the phone itself: photos, documents, web pages, video,
 * maps, date choice and browser tabs. It holds no state and passes no props, so the samples are
 * independent of one another and can be moved or removed one at a time.
 */
import { Sample } from '../Sample';
import { Map } from './phone/Map';
import { Moment } from './phone/Moment';
import { Page } from './phone/Page';
import { Papers } from './phone/Papers';
import { Photos } from './phone/Photos';
import { Tab } from './phone/Tab';
import { Video } from './phone/Video';

export default function Phone() {
  return (
    <>
      <Sample title="Fotos: pickPhotos, takePhoto, resizeImage, CropDialog">
        <Photos />
      </Sample>
      <Sample title="Documentos: pickPdf, sharePdf">
        <Papers />
      </Sample>
      <Sample title="WebPage">
        <Page />
      </Sample>
      <Sample title="VideoPlayer">
        <Video />
      </Sample>
      <Sample title="PinMap">
        <Map />
      </Sample>
      <Sample title="MomentPicker">
        <Moment />
      </Sample>
      <Sample title="openBrowserTab">
        <Tab />
      </Sample>
    </>
  );
}
