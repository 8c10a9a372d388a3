/*
 * Holds the fixed Spanish tips that the description page hands to its header: a heading and a
 * checklist with a further hint.
 */
import type { Tip } from '../shared/TipsSheet';

export const tips: Tip[] = [
  {
    title: 'Cuanto más completa hagas la descripción, más chances tenés de vender rápido el producto!',
    text: 'ver tips',
    isHeading: true,
  },
  {
    text: 'Una buena descripción tiene que tener:',
    checks: ['El talle real de la prenda', 'La forma o caída.', 'La tela', 'El color'],
    more: 'También podés sumarle cómo lo combinarías o para qué ocasión lo usaste.',
  },
];
