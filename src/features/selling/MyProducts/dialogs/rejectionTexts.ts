import type { RejectionCode } from '~/base/errorTexts';

/**
 * Why a product was refused, and what the seller can do. Each text is a paragraph, or a list item if it starts with
 * "•".
 */
export const rejectionTexts: Record<RejectionCode, string[]> = {
  REJECTION_PHOTO_QUALITY: [
    'Tenés que mejorar la calidad de la foto.',
    'Seguí estos tips para sacar fotos:',
    '• Asegurate de tener buena luz, te recomendamos sacar las fotos cerca de la ventana o sumarle un poco de brillo desde el celular sin cambiar el color del producto.',
    '• Elegí un fondo liso y prolijo para que solo se destaque el producto. Te recomendamos usar fondo blanco o lo más claro posible. Sacá de la vista todos los objetos que no suman a la foto!',
    '• Configurá tu cámara en calidad alta. Como mínimo, la imagen debe tener una resolución de 600 píxeles de ancho.',
    '• Fijate que el producto se vea definido. La foto tiene que estar enfocada y no movida ni borrosa.',
    '• La primera foto es MUY importante. Se tiene que ver el producto entero.',
    '• NO subas capturas de pantalla.',
    '• NO subas fotos giradas.',
  ],
  REJECTION_PHOTO_BORDERS: [
    'La foto debe ser solo del producto sin elementos agregados.',
    'A qué nos referimos con esto?',
    '• No puede tener logos, textos, emojis, precios, datos de contacto, etc.',
    '• No le pongas bordes, ni en blanco ni en negro. Te recomendamos que saques la foto directamente en el tamaño que necesitás para subirla entera.',
    '• En cuanto al fondo de la foto, elegí un fondo liso, claro y prolijo para que solo se destaque el producto. Sacá de la vista todos los objetos que no suman a la foto!',
  ],
  REJECTION_DUPLICATE: ['Ya hay una publicación activa de este producto.'],
  REJECTION_STOCK: [
    'Tu publicación debe tener un color y talle específico.',
    'Si tenés varios colores, modelos y/o talles, subí cada uno por separado.',
  ],
  REJECTION_DATA: [
    'Tu publicación tiene datos de contacto o personales.',
    'Por tu seguridad y para que puedas cobrar tus ventas correctamente, no podés compartir tus datos personales (email, celular, redes sociales, domicilios, entre otros).',
  ],
  REJECTION_CATEGORY: [
    'El producto no pertenece a las categorías de Molbrani.',
    'Por el momento, NO aceptamos:',
    '• Artículos para bebés: cochecitos, huevitos, peluches, sábanas, mamaderas, chupetes, entre otros.',
    '• Tecnología y electrodomésticos: Celulares, Tablets, Cámaras, Depiladoras, Planchitas, Bucleras, Secador de pelo, entre otros.',
    '• Disfraces.',
    '• Ropa y accesorios para animales.',
    '• Libros.',
    '• Objetos de decoración, perchas, etc.',
    '• Rollers.',
  ],
  REJECTION_USED: [
    'En esta categoría aceptamos solo productos nuevos.',
    'En las categorías de Belleza (Maquillaje, perfume y cremas), Ropa Interior y Trajes de Baño sólo aceptamos productos nuevos, sin uso.',
  ],
  REJECTION_PRICE: ['El precio tiene un error o está incompleto.'],
  REJECTION_PRODUCT: [
    'El artículo no está en condiciones para ser vendido en Molbrani.',
    'Tené en cuenta que:',
    '• El estado de la prenda debe ser perfecto. Es decir, no debe tener manchas, suciedad, pelotitas, roturas ni defectos.',
    '• El producto debe estar a la moda.',
    'Acordate! En Molbrani sólo publicá lo que le regalarías a una amiga. Podés sumarte a nuestras campañas solidarias donando el producto a una de las fundaciones con las que colaboramos. Escribinos para coordinar!',
  ],
  REJECTION_PHOTO_MISSING: ['Tu producto se cargó sin foto.'],
  REJECTION_MAPPING: [
    'Tu producto está mal ubicado en su categoría.',
    'A qué nos referimos con esto?',
    'En las categorías de Belleza (Maquillaje, perfume y cremas), Ropa Interior y Trajes de Baño sólo aceptamos productos nuevos, sin uso.',
  ],
  REJECTION_REPLICA: [
    'Tu publicación es una imitación.',
    'Sólo aceptamos productos de imitación cuando:',
    '• En la publicación no colocás la marca original.',
    '• En la descripción aclarás que es imitación.',
    '• El producto corresponde a un producto réplica.',
  ],
  REJECTION_BRAND: [
    'El producto no corresponde con la marca que colocaste.',
    'A qué nos referimos con esto?',
    'La información de la publicación tiene que ser tal cual es el producto. Si la marca que querés colocar no se encuentra disponible, tenés que elegir la opción Otra o Sin Marca.',
  ],
  REJECTION_COPYRIGHT: [
    'El producto infringe las politicas de propiedad de la marca.',
    'No podemos aceptar tu producto debido a que las imágenes utilizadas en la publicación son de la página web oficial de la marca y no tenemos permiso para utilizarlas.',
  ],
};

/** With these reasons the dialog has no button to edit the product, because no change would put it on sale. */
export const hopeless: string[] = [
  'REJECTION_CATEGORY',
  'REJECTION_USED',
  'REJECTION_PRODUCT',
] satisfies RejectionCode[];
