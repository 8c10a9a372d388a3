/*
 * Explains to the seller what each condition means, with a heading first and a general warning
 * without a title at the end. The names are written out here, not taken from `conditionLabels`, so
 * a label that changes has to be changed here too.
 */
import type { Tip } from '../shared/TipsSheet';

export const tips: Tip[] = [
  { title: 'Cuál es el estado de mi producto?', isHeading: true },
  {
    title: 'Nuevo con etiqueta:',
    text: 'El producto nunca fue usado y tiene la etiqueta original de compra de la marca.',
  },
  {
    title: 'Nuevo sin etiqueta:',
    text: 'El producto nunca fue usado pero no tiene la etiqueta original de compra.',
  },
  {
    title: 'Como nuevo:',
    text: 'El producto tiene tan pocos usos que parece que fue recién comprada. Está impecable.',
  },
  { title: 'Usado:', text: 'El producto está en buen estado pero fue usado varias veces.' },
  {
    text:
      'IMPORTANTE!\n Subí únicamente productos que le regalarías a una amiga. A qué nos referimos con esto? ' +
      'Publicá sólo prendas en perfecto estado sin defectos o consecuencias del uso ' +
      '(manchas, roturas, pelotitas, desgastes, etc)',
  },
];
