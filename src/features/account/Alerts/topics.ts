/*
 * Lists the notifications that can be switched, each with its texts, its icon and the two
 * preferences behind its switches. The order here is the order of the rows on the page, and a new
 * entry gets its row without further code.
 */
import type { NotificationPreferences } from '~/base/records/account';
import type { PictureProps } from '~/ui/Picture';

/**
 * Ties the entries to the fields of the record, so that a misspelt preference doesn't compile.
 */
type Preference = keyof NotificationPreferences;

export interface Topic {
  /**
   * May occur twice, as "Promociones" does. Title and subtitle together must be unique, because
   * they form the label by which a screen reader, and the tests, tell the switches apart.
   */
  title: string;
  subtitle: string;
  icon: PictureProps['name'];
  /**
   * Must differ between topics, since the page uses it as the `key` of the row. It must also
   * differ from `push`, because both are keys within the row.
   */
  mail: Preference;
  push: Preference;
}

export const topics: readonly Topic[] = [
  {
    title: 'Bajas de precio',
    subtitle: 'de mis favoritos',
    icon: 'dollar-sign',
    mail: 'price_drop_mail',
    push: 'price_drop_push',
  },
  {
    title: 'Productos nuevos',
    subtitle: 'de vestidores que sigo',
    icon: 'shirt',
    mail: 'new_product_mail',
    push: 'new_product_push',
  },
  {
    title: 'Promociones',
    subtitle: 'de vestidores que sigo',
    icon: 'zap',
    mail: 'promotion_mail',
    push: 'promotion_push',
  },
  {
    title: 'Disponibilidad',
    subtitle: 'de mis productos favoritos',
    icon: 'heart',
    mail: 'product_availability_mail',
    push: 'product_availability_push',
  },
  {
    title: 'Promociones',
    subtitle: 'de mi vestidor',
    icon: 'zap',
    mail: 'my_promotions_mail',
    push: 'my_promotions_push',
  },
  {
    title: 'Nuevas seguidoras',
    subtitle: 'de mi vestidor',
    icon: 'user',
    mail: 'new_followers_mail',
    push: 'new_followers_push',
  },
  {
    title: 'Nuevos likes',
    subtitle: 'en mis productos',
    icon: 'heart',
    mail: 'new_likes_mail',
    push: 'new_likes_push',
  },
  {
    title: 'Newsletter',
    subtitle: 'de Molbrani',
    icon: 'megaphone',
    mail: 'newsletter_mail',
    push: 'newsletter_push',
  },
];
