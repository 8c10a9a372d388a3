/*
 * Keeps the legal texts of the site and renders one of them by the name in its URL. An unknown
 * name gives no page at all, which lets the caller pass the request on to its next route.
 */
import { page } from './layout';

/**
 * The key is the last part of the path, so renaming one changes its URL under `/ayuda/`. Each
 * entry starts with the title of the page, followed by any number of pairs of a heading and its
 * text.
 */
const texts: Record<string, [title: string, ...parts: [heading: string, text: string][]]> = {
  't&c': [
    'Términos y condiciones',
    [
      'Qué es ZOF',
      'ZOF acerca a personas que venden ropa, calzado y accesorios con personas que los compran. Quien vende es responsable de la prenda que publica; ZOF cuida el pago y el envío.',
    ],
    [
      'Tu cuenta',
      'Para comprar o vender necesitás ser mayor de 18 años y confirmar tu mail y tu celular. La cuenta es personal: no compartas tu contraseña ni los códigos que te mandamos.',
    ],
    [
      'Publicar',
      'Publicá solo prendas tuyas, limpias y en buen estado, con fotos propias. No se aceptan réplicas. Revisamos cada publicación antes de mostrarla.',
    ],
    [
      'Comprar',
      'El pago queda guardado hasta que recibís el pedido. Desde ese momento tenés 48 horas para pedir un cambio si algo no es lo que esperabas.',
    ],
    [
      'Comisión',
      'ZOF descuenta una comisión del precio de venta. La ves antes de publicar y en el detalle de cada venta.',
    ],
  ],
  politicas: [
    'Política de privacidad',
    [
      'Qué guardamos',
      'Tus datos de contacto, tus direcciones, tus publicaciones y tus compras y ventas. No guardamos los números de tus tarjetas.',
    ],
    [
      'Para qué',
      'Para que puedas comprar, vender, recibir tus envíos y cobrar, y para avisarte de lo que te importa. Podés elegir qué avisos recibís desde Configuración.',
    ],
    [
      'Con quién los compartimos',
      'Con el correo que lleva tu pedido, con el medio de pago y con la otra parte de la operación, y solo lo necesario.',
    ],
    [
      'Tus derechos',
      'Podés ver, corregir y borrar tus datos cuando quieras. Escribinos desde Ayuda y lo resolvemos.',
    ],
  ],
  'defensa-consumidor': [
    'Defensa del consumidor',
    [
      'Arrepentimiento',
      'Podés arrepentirte de una compra dentro de los 10 días de recibida. Escribinos desde Ayuda con el número de tu pedido.',
    ],
    [
      'Reclamos',
      'Si tuviste un problema, contanos primero a nosotros: respondemos dentro de los dos días hábiles. También podés presentar tu reclamo en la oficina de defensa del consumidor de tu provincia.',
    ],
  ],
};

export function legalPage(name: string): Response | undefined {
  // Other screens live under `/ayuda/` too: "nueva-consulta" isn't a key here, so it yields
  // undefined and the router goes on. Checking own keys keeps inherited names such as "toString"
  // from counting as a text.
  if (!Object.hasOwn(texts, name)) return undefined;
  const [title, ...parts] = texts[name]!;
  // Headings and texts are inserted as HTML, while `page` escapes the title. "politicas" gives
  // four headings, each with one paragraph.
  const body = parts.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join('');
  return page(title, `${body}<small>Última actualización: marzo</small>`);
}
