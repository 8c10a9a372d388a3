import type {
  DeviceRecord,
  NotificationPreferences,
  PayoutSlots,
  Sanction,
  UserProfileRecord,
} from '~/base/records/account';
import type { AlertFrequency } from '~/base/records/alert';
import type {
  CategoryNode,
  ColorRecord,
  SizeRecord,
  SubCategoryNode,
  SubSubCategoryNode,
  TagRecord,
} from '~/base/records/catalogue';
import type { BannerRecord } from '~/base/records/home';
import type { PartnerMessageRecord, PartnerRecord, PartnerSide, PartnerStatus } from '~/base/records/partner';
import type { PromotionRecord } from '~/base/records/promotion';
import type { PaymentRecord } from '~/base/records/checkout';
import type { FinancialRecord } from '~/base/records/money';
import type { ChangeMotive, OrderRecord } from '~/base/records/order';
import type {
  AddressRecord,
  CarrierBranchRecord,
  CarrierRecord,
  LocalityRecord,
  OrderShippingRecord,
  ShippingStatus,
} from '~/base/records/shipping';
import type { TicketRecord } from '~/base/records/support';
import type { ShippingKey } from '~/base/filters';
import type { OrderStatus } from '~/base/labels/orders';
import type { ProductCondition, ProductStatus } from '~/base/labels/products';
import type { ClosetType } from '~/base/roles';
import type { Upload } from '../core/fields';
import type { Garment } from '../pictures/garments';

// The types of everything that the market stores. Moments are Dates, because moving the clock makes all Dates
// older. What must not move, such as a birth date, is a string.

/** Everything that a sandbox stores. Each resource adds its collection. */
export interface Market {
  /** All types share one sequence, so that the id of a product never finds an order. */
  newId(): number;
  /** When the seeds were finished. Null until then, so that nobody is notified of past events. */
  opened: Date | null;
  users: Map<number, User>;
  later: Later | null;
  /** User ids by session token. */
  sessions: Map<string, number>;
  /** The one pending PIN of each user, by user id. */
  pins: Map<number, Pin>;
  /** Newest first. */
  outbox: Message[];
  devices: (DeviceRecord & { user: number })[];
  /** User ids by push token. */
  pushTokens: Map<string, number>;
  /** Uploaded files by the random name in their URL. */
  uploads: Map<string, Upload>;
  heartbeat: Heartbeat;
  /** Each product is also in its seller's `products`. */
  products: Map<number, Product>;
  purchases: Map<number, Purchase>;
  /** The orders of all purchases. */
  orders: Map<number, Order>;
  /** Unfinished purchases, whose deadlines are checked before every call. */
  underway: Set<Purchase>;
  /** What buyers have paid since the sandbox started, oldest first. */
  charges: Charge[];
  discounts: Discount[];
  /** Cards typed into the gateway's page, by the token that stands for one. */
  cardTokens: Map<string, Card>;
  tickets: Ticket[];
  /** Whether somebody of the help desk is in the live chat. */
  isChatStaffed: boolean;
  relations: Relation[];
  banners: BannerRecord[];
  /** Litres saved, and when that was counted. */
  water: { total: number; counted: Date };
  tree: CategoryNode[];
  /** The lowest categories of the tree. Every product belongs to one of them. */
  kinds: Kind[];
  brands: Brand[];
  sizes: Size[];
  tags: TagRecord[];
  colours: ColorRecord[];
  carriers: CarrierRecord[];
  /** The branches of all carriers, and the pickup offices. */
  branches: CarrierBranchRecord[];
  localities: LocalityRecord[];
  /** One for each locality. */
  towns: Town[];
  /** The addresses and branches that buyers saved. Each is also in its buyer's `destinations`. */
  destinations: Map<number, AddressRecord>;
}

/**
 * Long order histories. They would double the time of a start, so they are made only when they are needed.
 */
export interface Later {
  /** The histories are made when one of these users signs in. */
  accounts: Set<User>;
  make(): void;
}

/** What the app requests before anything else. It expects "maintainance" misspelt. */
export interface Heartbeat {
  'maintainance-app': boolean;
  'min-app-version': string;
  'recommended-app-version': string;
  social_login: boolean;
}

// People

export interface User {
  id: number;
  username: string;
  password: string;
  firstName: string;
  lastName: string;
  email: string | null;
  emailVerified: boolean;
  phone: string | null;
  phoneVerified: boolean;
  /** The type of the closet, its states such as ROLE_VACATION, and the roles in the programme. */
  roles: string[];
  blocked: boolean;
  created: Date;
  lastActivity: Date;
  gender: 'male' | 'female' | 'dont_tell' | null;
  birthDate: string | null;
  /** Tax id, "NN-NNNNNNNN-N". */
  personId: string | null;
  description: string | null;
  /** The links that a brand sent with its request for a showroom. */
  showroomLinks: string[];
  /** The path of the profile picture; photos.ts explains it. */
  picture: string | null;
  sizes: { top: number | null; bottom: number | null; shoes: number | null };
  brands: number[];
  interests: UserProfileRecord[];
  sellingAddress: SellingAddress | null;
  carriers: number[];
  promotion: (Pick<PromotionRecord, 'id' | 'type' | 'order_min_cost'> & { starts: Date; ends: Date }) | null;
  sanctions: Sanction[];
  payout: PayoutSlots;
  preferences: NotificationPreferences;
  products: Product[];
  /** The closets that she follows, and since when. */
  following: Map<User, Date>;
  followers: Set<User>;
  followingChanged: Date | null;
  favourites: Map<Product, Date>;
  favouritesChanged: Date | null;
  /** Users who may not buy from her or ask her questions. */
  blocks: Set<User>;
  cart: Set<Product>;
  /** The destinations that she saved for her purchases, newest first. */
  destinations: AddressRecord[];
  /** The branches where she hands in her parcels, newest first. */
  handIns: AddressRecord[];
  /** Newest first. */
  purchases: Purchase[];
  cards: Card[];
  alerts: Alert[];
  /** Received, newest first. */
  reviews: Review[];
  /** Orders from her closet, newest first. */
  sales: Order[];
  /** Older finished sales, which only count: the market has no orders for them. */
  earlierSales: number;
  /** Percentages of a sale: what the marketplace keeps, and the VAT withheld. */
  commission: number;
  withheld: number;
  /** The money in her account, by where it came from. */
  money: Money[];
  /** Newest first. */
  movements: Movement[];
  /** Her questions about the products of others, newest first. */
  threads: Thread[];
  /** Newest first. */
  notifications: Notification[];
  /** Her membership in the programme of resellers and suppliers. */
  partner: Member | null;
  /** Only accounts of the seeds have it: the name by which tests find them, and what they are for. */
  seed?: { key: string; about: string };
}

export interface SellingAddress {
  region: number;
  street: string;
  /** Null in old addresses. */
  number: string | null;
  additional: string | null;
  postalCode: string;
}

export interface Pin {
  purpose: 'signIn' | 'registration' | 'contact' | 'newContact' | 'password' | 'payout' | 'withdrawal';
  code: string;
  channel: Message['channel'];
  to: string;
  /** Called once the PIN was entered. */
  then?: () => void;
}

export interface Message {
  to: string;
  channel: 'EMAIL' | 'SMS' | 'WHATSAPP' | 'CALL' | 'PUSH';
  text: string;
  /** Where a push message leads. */
  link?: string;
  pin?: string;
  at: Date;
}

// The catalogue

export interface Named {
  id: number;
  name: string;
}

export interface Brand extends Named {
  /** The drawing in the logo. Some brands have none. */
  emblem?: string;
  featured: boolean;
  popular: boolean;
}

/** "38" is the same size for everybody. `worn` says which groups wear it and on which part of the body. */
export interface Size extends Named {
  worn: Partial<Record<NonNullable<SizeRecord['category']>, ('top' | 'bottom' | 'shoes')[]>>;
}

/** One of the lowest categories of the tree, with what its products have in common. */
export interface Kind {
  node: SubSubCategoryNode;
  parent: SubCategoryNode;
  top: CategoryNode;
  garment: Garment;
  sizes: Size[];
  /** Names of the tags for materials. */
  materials: string[];
  /** Usual price in thousands of pesos. */
  price: number;
}

export interface Product {
  id: number;
  seller: User;
  kind: Kind;
  brand: Brand;
  size: Named;
  colour: ColorRecord | null;
  tags: TagRecord[];
  description: string;
  condition: ProductCondition;
  status: ProductStatus;
  originalPrice: number;
  sellingPrice: number;
  /** Units that can still be bought. */
  stock: number;
  /** Units in purchases that are not paid yet. */
  held: number;
  sku: string | null;
  /** The agreement of the programme under which it is sold. The supplier gets half of the price. */
  relation: Relation | null;
  /** The paths of its photos, the main one first; photos.ts explains them. */
  photos: string[];
  published: Date;
  views: number;
  likedBy: Set<User>;
  /** Users who are notified when it is on sale again. */
  waiting: Set<User>;
  /** The best one first: it is the one the seller answers. */
  offers: Offer[];
  /** Newest first. */
  threads: Thread[];
  /** Why the staff rejected it. */
  rejection: string | null;
  republishedAs: Product | null;
}

export interface Offer {
  id: number;
  buyer: User;
  /** Live means accepted or countered. The agreed price then holds for all buyers. */
  status: 'STATUS_PENDING' | 'STATUS_LIVE';
  value: number;
  counter: number | null;
  /** The offer holds for 48 hours from this moment. */
  edited: Date;
}

/** A saved search. The user is notified of new products that match it. */
export interface Alert {
  id: number;
  alias: string;
  frequency: AlertFrequency;
  /** Categories, sizes, brands, tags and colours are ids. */
  filters: {
    category?: string;
    sub_category?: string;
    sub_sub_category?: string[];
    size?: string[];
    brand?: string[];
    condition?: ProductCondition[];
    promo?: string[];
    shipping?: ShippingKey[];
    role?: ClosetType[];
    followings?: number;
    minPrice?: string;
    maxPrice?: string;
    tags?: string[];
    color?: string[];
  };
}

// The programme of resellers and suppliers

/**
 * The membership of a supplier, a reseller, or a user who is both. Who leaves and joins again gets a new one.
 */
export interface Member {
  id: number;
  user: User;
  /** If false, the app treats the user as if she were not in the programme. */
  active: boolean;
  since: Date;
  /** The reseller wants no new suppliers. */
  paused: boolean;
  /** The localities where she can meet suppliers or resellers. */
  regions: LocalityRecord[];
  /** The brands and numbers of garments that a supplier wants to hand over. */
  brands: NonNullable<PartnerRecord['supplier_brands']>;
  subCategories: NonNullable<PartnerRecord['supplier_subcategories']>;
  /** How many training videos a reseller has watched. */
  watched: number;
  trainingFailed: boolean;
  /** Her reason for leaving the programme, until the staff have decided on it. Null if she hasn't asked. */
  leaving: string | null;
}

/** An agreement between a supplier and a reseller. */
export interface Relation {
  id: number;
  reseller: Member;
  supplier: Member;
  status: PartnerStatus;
  /** The SKUs of its garments begin with this. */
  code: string;
  /** The number of SKUs that it has. */
  garments: number;
  created: Date;
  approved: Date | null;
  ended: Date | null;
  signed: Record<PartnerSide, boolean>;
  /** The latest delivery of garments. */
  delivery: Delivery | null;
  /** The reasons for which somebody wanted to end it, oldest first. */
  reasons: string[];
  /** The staff have to decide whether it ends. */
  disputed: boolean;
  /** Oldest first. */
  chat: PartnerMessage[];
  seen: Record<PartnerSide, boolean>;
}

export interface Delivery {
  id: number;
  quantity: number;
  /** When the supplier handed it over. */
  dispatched: Date | null;
  /** The reseller has confirmed that she got the garments. */
  approved: boolean;
}

export interface PartnerMessage {
  id: number;
  /** Null if the marketplace wrote it. */
  author: Member | null;
  text: string;
  at: Date;
  attachment: PartnerMessageRecord['attachment'];
}

// Talk

export interface Comment {
  id: number;
  author: User;
  text: string;
  /** Hidden by the moderators. */
  censored: boolean;
  at: Date;
}

/** A question about a product, with all replies. */
export interface Thread extends Comment {
  product: Product;
  /** Oldest first. */
  replies: Comment[];
  seenBySeller: boolean;
  seenByBuyer: boolean;
}

/** A notification about something that concerns the user. */
export interface Notification {
  id: number;
  /** The app only shows "CONTRACT". */
  type: 'CONTRACT' | 'CAMPAIGN' | 'WITHDRAWN';
  /** Whether it concerns the user as a buyer or as a seller. */
  as: 'BUYER' | 'SELLER';
  seen: boolean;
  at: Date | null;
  title: string;
  body: string;
  link: string | null;
  /** The user whose action it is about. */
  by: User | null;
  /** URL of a picture to show instead of the profile picture of `by`. */
  image?: string;
  about: Product | null;
}

export interface Review {
  id: number;
  author: User;
  /** Several sellers, if VIPs and celebrities sent the order together. */
  receivers: User[];
  /** 1 to 5. */
  stars: number;
  text: string;
  censored: boolean;
  answer: string | null;
  answerCensored: boolean;
  at: Date;
}

export interface Ticket {
  id: number;
  requester: User;
  status: TicketRecord['status'];
  subject: string;
  /** Code of the reason. */
  option: string;
  /** Number of the order it is about. */
  order: string | null;
  updated: Date;
  /** Oldest first. The first one is the text with which the user opened the ticket. */
  comments: TicketComment[];
}

export interface TicketComment {
  id: number;
  /** Null for the help desk. */
  author: User | null;
  html: string;
  at: Date | null;
  files: TicketFile[];
}

export interface TicketFile {
  id: number;
  type: string;
  /** A picture has the path that photos.ts explains, any other file its name in `uploads` of the market. */
  photo?: string;
  upload?: string;
  hasThumbnail: boolean;
}

// Shipping

/** A locality, with the data from which its branches and the prices of shipping are worked out. */
export interface Town {
  region: LocalityRecord;
  postalCode: number;
  /** Degrees. */
  south: number;
  west: number;
  /** One letter for each branch; placesTable.ts explains them. */
  branches: string;
}

// Trade

/** The orders that were bought and paid together. The app calls it an order group. */
export interface Purchase {
  /** Eight digits, like the id of an order, because users write them to the help desk. */
  id: number;
  buyer: User;
  /** One for each parcel. */
  orders: Order[];
  /** An old purchase, from before there were order groups: its buyer only sees its single order. */
  single: boolean;
  created: Date;
  accredited: Date | null;
  discount: Discount | null;
  /** The payment for the part that account money doesn't cover. */
  payment: Payment | null;
}

/** The products of one parcel: those of one closet, or of all VIPs and celebrities in the purchase. */
export interface Order {
  id: number;
  purchase: Purchase;
  status: OrderStatus;
  /**
   * The deadline in the current state: to pay, to ship, to ask for an exchange, or to send the products back.
   */
  checkpoint: Date | null;
  finalized: Date | null;
  sales: Sale[];
  items: Item[];
  /** The full price of shipping, before promotions. */
  shipping: number;
  promotions: AppliedPromotion[];
  /** Its share of the purchase's discount. */
  discount: number;
  /** The account money that pays for it. */
  credit: Change[];
  /** The order's own shipment is the last one. If there is an exchange, its return comes first. */
  shipments: Shipment[];
  exchange: { verified: boolean; punished: boolean } | null;
  review: Review | null;
  /** Oldest first. */
  chat: Comment[];
  seenBySeller: boolean;
  seenByBuyer: boolean;
}

/** One seller's part in an order. */
export interface Sale {
  seller: User;
  /** The percentage that the marketplace keeps. */
  commission: number;
  /** The campaign that lowered the commission. */
  campaign: OrderRecord['seller_discount'];
  /** The percentage of VAT withheld. */
  withheld: number;
}

/** A product as it was bought. */
export interface Item {
  id: number;
  product: Product;
  price: number;
  /** What a promotion takes off. */
  reduction: number;
  /** False when it was taken out of the order. */
  picked: boolean;
  /** It went back to the seller, and the buyer got her money. */
  returned: boolean;
  exchange: ItemExchange | null;
  republishedAs: Product | null;
}

export interface ItemExchange {
  motive: ChangeMotive;
  comment: string;
  /** Paths of pictures, like those of a product. */
  photos: string[];
  /** Whether the seller pays for it; null until the staff know. */
  punished: boolean | null;
  /** The staff's comment on it. */
  remark: string | null;
}

export interface AppliedPromotion {
  id: number;
  type: PromotionRecord['type'];
  seller: User;
  /** What it takes off. */
  amount: number;
}

export interface Payment {
  type: PaymentRecord['type'];
  /** The card's brand, the cash network, "PASARELA" or "PASARELA_MC". */
  method: string | null;
  status: 'STATUS_CREATED' | 'STATUS_PROCESSING' | 'STATUS_REJECTED' | 'STATUS_ACCREDITED';
  /** The id with which the gateway's payment page is opened. */
  preference: string | null;
  /** The number that the buyer tells at the counter of a cash network, and the URL of the slip for it. */
  reference: string | null;
  page: string | null;
  /** Why a receipt was refused. */
  rejection: string | null;
  /** What the gateway is going to decide, and when. */
  verdict: { at: Date; accept: boolean } | null;
  /** The last digits of the card. */
  card: string | null;
}

/** Money that was taken from a buyer, whether or not she got something for it. */
export interface Charge {
  purchase: number;
  /** The last digits of a card, "account", or the name of the way to pay. */
  from: string;
  value: number;
}

export interface Card {
  id: string;
  firstDigits: string;
  lastDigits: string;
  month: number;
  year: number;
  holder: string;
}

/** A discount for everybody in a campaign, or for those who enter a code. */
export interface Discount {
  id: number;
  code: string | null;
  name: string;
  description: string;
  /**
   * It takes off pesos, a percentage of the products' price, the cheaper half of the products, or the
   * shipping to a branch or to a home.
   */
  kind: 'PESOS' | 'PERCENT' | 'TWO_FOR_ONE' | 'TO_BRANCH' | 'TO_HOME';
  value: number;
  /** What the products must cost. */
  minimum: number;
  firstPurchaseOnly: boolean;
  /** How often it can still be used. */
  left: number;
  /** The only buyer who may use it. Null if everybody may. */
  owner: User | null;
}

export interface Shipment {
  carrier: CarrierRecord;
  status: ShippingStatus;
  /** Null until there is a label. */
  tracking: string | null;
  handedIn: Date | null;
  received: Date | null;
  /** The branch that the sender chose. */
  from: CarrierBranchRecord | null;
  to: OrderShippingRecord['destination_shipping_address'];
  /** Oldest first. */
  events: { text: string; at: Date }[];
}

// Money

/**
 * An amount that came into an account, and what is left of it. Where it came from decides whether it may be
 * withdrawn.
 */
export interface Money {
  from: 'sale' | 'exchange' | 'other';
  /** The sale that brought it. */
  order: Order | null;
  left: number;
}

export interface Change {
  money: Money;
  /** Negative if money leaves the account. */
  value: number;
}

/** One line in the history of an account. All lines add up to the balance. */
export interface Movement {
  type: FinancialRecord['type'];
  at: Date;
  changes: Change[];
  order: Order | null;
  message: string | null;
  /** The status of a withdrawal. */
  payout: 'CREATED' | 'PROCESSING' | 'REJECTED' | 'ACCREDITED' | null;
  /** Whether it is a supplier's money from the programme. */
  programme: boolean;
}
