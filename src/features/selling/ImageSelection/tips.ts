/*
 * Holds the tips on taking good photos as plain data, which `ImageSelection` passes to its header
 * for a new product only.
 */
import type { Tip } from '../shared/TipsSheet';

/**
 * The order counts: the first entry is the heading and has neither icon nor picture. Each of the
 * six tips after it carries its own icon, text and picture, and the pictures are numbered in the
 * same order. The line breaks inside some texts are part of the layout.
 */
export const photoTips: Tip[] = [
  { title: 'La foto \nes la clave del éxito\n en tus ventas!', text: 'ver tips', isHeading: true },
  {
    icon: 'maximize',
    text: 'Las fotos tienen que ser verticales. Todas tus fotos se van a ajustar a este formato:',
    picture: 'typePhotoSelection/1',
  },
  {
    icon: 'camera',
    text: 'Poné la cámara en calidad alta y asegurate que el producto se vea enfocado. La foto tiene que tener de alto 600px como mínimo.',
    picture: 'typePhotoSelection/2',
  },
  {
    icon: 'sun',
    text: 'Asegurate de que la foto tenga mucha luz. Te recomendamos sacar las fotos con luz natural y no con flash.',
    picture: 'typePhotoSelection/3',
  },
  {
    icon: 'check-circle',
    text: '\uFE0FElegí un fondo claro y liso. Si es blanco, mucho mejor! Sacá todos los objetos de la vista que estorben y no sumen a la imagen.',
    picture: 'typePhotoSelection/4',
  },
  {
    icon: 'thumbs-up',
    text: 'En la primera foto mostrá la prenda entera. Y en las siguientes, otros ángulos como la parte de atrás, costado, detalles y etiqueta.',
    picture: 'typePhotoSelection/5',
  },
  {
    icon: 'stop',
    text: 'No agregues bordes, textos, logos o emoticones ni hagas un collage. \nMenos es MÁS!',
    picture: 'typePhotoSelection/6',
  },
];
