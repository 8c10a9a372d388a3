/** What stands in the place of a text that the moderators have hidden. */
export const moderated = {
  comment:
    '**El comentario fue moderado por no cumplir con las políticas del sitio. De detectarse mas de un caso tu cuenta sera dada de baja.**',
  review: '**La calificación fue moderada por no cumplir con las políticas del sitio.**',
  answer: '**La respuesta fue moderada por no cumplir con las políticas del sitio.**',
};
