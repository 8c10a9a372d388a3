/*
 * Turns an icon name into what is needed to draw it as text: one character of the Feather font and
 * a colour. A name leads to an entry in `glyphs`, whose first part is a key of Feather's glyph map
 * and whose optional second part is a key of `colours`. Several names may share a glyph, as
 * `trash` and `trash/trash-2` do. `isGlyph` comes first for an arbitrary string, since `glyphOf`
 * accepts only names of the table.
 */
import Feather from '@react-native-vector-icons/feather/glyphmaps/Feather.json';
import { ThemeColors } from './theme';

const { darkGrey, white, zofRed, fontColorGray } = ThemeColors;
/**
 * The short names that an entry can use as its second part. Dark grey isn't among them because it
 * is what an entry without a second part gets.
 */
const colours = { red: zofRed, white, gray: fontColorGray };

/**
 * Icons that are letters of an icon font. They render much faster than images, which matters in a long list with
 * three icons on each card. They are dark grey unless a colour is given.
 */
export const glyphs = {
  heart: ['heart'],
  'heart/heart': ['heart'],
  shopbag: ['shopping-bag'],
  'chevron-left': ['chevron-left'],
  'chevron-right': ['chevron-right'],
  'chevron/chevron-down': ['chevron-down'],
  'chevron/chevron-downList': ['chevron-down'],
  'arrow-down': ['arrow-down'],
  check: ['check'],
  'check/check': ['check'],
  'check-circle': ['check-circle'],
  'check-square': ['check-square'],
  square: ['square'],
  'check-circle-red/check-circle-red': ['check-circle', 'red'],
  'x-circle': ['x-circle'],
  'plus-circle': ['plus-circle'],
  search: ['search'],
  info: ['info'],
  info_red: ['info', 'red'],
  eye: ['eye'],
  'eye-off': ['eye-off'],
  edit: ['edit-2'],
  'edit/edit-2': ['edit-2'],
  trash: ['trash-2'],
  'trash/trash-2': ['trash-2'],
  share: ['share'],
  'share/share': ['share'],
  'share-gray': ['share', 'gray'],
  'message-circle': ['message-circle'],
  'message/message-circle': ['message-circle'],
  'pause/pause-circle': ['pause-circle'],
  repeat: ['repeat'],
  'refresh/refresh-cw': ['refresh-cw'],
  'red-refresh': ['refresh-cw', 'red'],
  crop: ['crop'],
  paperclip: ['paperclip'],
  'log-out': ['log-out'],
  home: ['home'],
  user: ['user'],
  'user/white-user': ['user', 'white'],
  'user-plus/user-plus': ['user-plus'],
  camera: ['camera'],
  'camera/camera': ['camera'],
  'camera/camera-red': ['camera', 'red'],
  truck: ['truck'],
  'truck/white-truck': ['truck', 'white'],
  'truck/truck-red': ['truck', 'red'],
  package: ['package'],
  'package/package-2': ['package'],
  'package/package-red': ['package', 'red'],
  tag: ['tag'],
  'shopping-cart': ['shopping-cart'],
  'thumbs-up': ['thumbs-up'],
  settings: ['settings'],
  'help-circle': ['help-circle'],
  bell: ['bell'],
  zap: ['zap'],
  'dollar-sign': ['dollar-sign'],
  'dollar-sign/dollar-sign': ['dollar-sign'],
  'credit-card': ['credit-card'],
  'creditcard/creditcard-01': ['credit-card'],
  shield: ['shield'],
  'shield/white-shield': ['shield', 'white'],
  'red-shield': ['shield', 'red'],
  vendedora: ['user', 'red'],
  pin: ['map-pin'],
  calendar: ['calendar'],
  clock: ['clock'],
  globe: ['globe'],
  mail: ['mail'],
  'file-text': ['file-text'],
  gift: ['gift'],
  'smartphone/smartphone': ['smartphone'],
  maximize: ['maximize'],
  sun: ['sun'],
  smile: ['smile'],
} satisfies Record<string, [glyph: keyof typeof Feather, colour?: keyof typeof colours]>;

/**
 * Derived from the table, so a new entry there is accepted here without further changes.
 */
export type GlyphName = keyof typeof glyphs;
/**
 * Narrows a plain string to a name that `glyphOf` accepts. For example, `shopbag` has an entry,
 * but `shopbag-white` has none and gives false.
 */
export const isGlyph = (name: string): name is GlyphName => name in glyphs;

/**
 * The glyph map holds code points as numbers, which become a string of one character here.
 * `info_red` gives the letter of `info` in `zofRed`; `info` gives the same letter in dark grey.
 */
export function glyphOf(name: GlyphName): { letter: string; colour: string } {
  // The annotation is needed because `satisfies` keeps the exact type of each entry, and those
  // with one part have no second element to destructure.
  const [glyph, colour]: [keyof typeof Feather, (keyof typeof colours)?] = glyphs[name];
  return { letter: String.fromCodePoint(Feather[glyph]), colour: colour ? colours[colour] : darkGrey };
}
