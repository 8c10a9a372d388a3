import type { CarrierRecord, LocalityRecord } from '../../src/base/records/shipping';

type NewId = () => number;

export interface Named {
  id: number;
  name: string;
}

/** A size a person can wear; `options` says on which part of the body. */
export interface Size extends Named {
  category: 'Mujer' | 'Hombre' | 'Kids';
  options: ('top' | 'bottom' | 'shoes')[];
}

const brandNames =
  '-Otra-,Abril Norte,Alma Sur,Bahía Lino,Caleta,Casa Ceibo,Cumbre,Doña Pampa,Estepa,Flor de Cardo,Glaciar,' +
  'Hilo Rojo,Jacarandá,Kolla,La Galera,Lapacho,Luna Criolla,Malva,Medialuna,Ñandú,Ombú,Palo Santo,Quebracho,' +
  'Río Manso,Sauce,Tacuara,Tierra Alta,Tilo,Trama,Urdimbre,Vidala,Yerba Buena,Zonda';

export const brands = (newId: NewId): Named[] => brandNames.split(',').map((name) => ({ id: newId(), name }));

const clothes = ['top', 'bottom'] as const;
const sizeNames: [Size['category'], readonly Size['options'][number][], string][] = [
  ['Mujer', clothes, 'XXS,XS,S,M,L,XL,XXL,3XL'],
  ['Mujer', ['bottom'], '24,26,28,30,32,34,36,38,40,42,44'],
  ['Mujer', ['shoes'], '34,35,36,37,38,39,40,41'],
  ['Hombre', clothes, 'S,M,L,XL,XXL'],
  ['Hombre', ['shoes'], '39,40,41,42,43,44,45'],
  ['Kids', clothes, '0-3 meses,3-6 meses,6-12 meses,2,4,6,8,10,12'],
  ['Kids', ['shoes'], '18,20,22,24,26,28,30,32'],
];

export const sizes = (newId: NewId): Size[] =>
  sizeNames.flatMap(([category, options, names]) =>
    names.split(',').map((name) => ({ id: newId(), name, category, options: [...options] })),
  );

export const carriers = (newId: NewId): CarrierRecord[] => [
  { id: newId(), name: 'Correo Argentino', display_name: 'Correo Argentino', is_default: true },
  { id: newId(), name: 'Oca', display_name: 'OCA', is_default: false },
  { id: newId(), name: 'OFFICE', display_name: 'Retiro en oficina', is_default: false },
];

const provinces: Record<string, string> = {
  'Ciudad Autónoma de Buenos Aires': 'Almagro,Belgrano,Caballito,Palermo,Recoleta,San Telmo,Villa Crespo',
  'Buenos Aires': 'Bahía Blanca,La Plata,Mar del Plata,San Isidro,Tandil,Vicente López',
  Catamarca: 'San Fernando del Valle de Catamarca',
  Chaco: 'Resistencia',
  Chubut: 'Comodoro Rivadavia,Puerto Madryn',
  Córdoba: 'Córdoba,Río Cuarto,Villa Carlos Paz',
  Corrientes: 'Corrientes',
  'Entre Ríos': 'Concordia,Paraná',
  Formosa: 'Formosa',
  Jujuy: 'San Salvador de Jujuy,Tilcara',
  'La Pampa': 'Santa Rosa',
  'La Rioja': 'La Rioja',
  Mendoza: 'Godoy Cruz,Mendoza,San Rafael',
  Misiones: 'Oberá,Posadas',
  Neuquén: 'Neuquén,San Martín de los Andes',
  'Río Negro': 'San Carlos de Bariloche,Viedma',
  Salta: 'Cafayate,Salta',
  'San Juan': 'San Juan',
  'San Luis': 'San Luis,Villa Mercedes',
  'Santa Cruz': 'El Calafate,Río Gallegos',
  'Santa Fe': 'Rafaela,Rosario,Santa Fe',
  'Santiago del Estero': 'Santiago del Estero',
  'Tierra del Fuego': 'Río Grande,Ushuaia',
  Tucumán: 'San Miguel de Tucumán,Tafí Viejo',
};

export const localities = (newId: NewId): LocalityRecord[] =>
  Object.entries(provinces).flatMap(([name, towns]) => {
    const state = { id: newId(), name };
    return towns.split(',').map((town) => ({ id: newId(), name: town, state }));
  });
