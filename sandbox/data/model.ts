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

// What the market is made of. The other files of this folder say what is done with it.
// Moments are Dates: they grow older when the clock is moved. What must not move, such as a birth date, is text.

/** Everything a sandbox keeps; each resource adds its collection. */
export interface Market {
  /** One row of numbers for all kinds, so that the id of one thing never finds another. */
  newId(): number;
  /** Since when people come; nothing before the seeds are made. */
  opened: Date | null;
  users: Map<number, User>;
  later: Later | null;
  /** Token to user id. */
  sessions: Map<string, number>;
  /** The one pending PIN of each user, by user id. */
  pins: Map<number, Pin>;
  /** Newest first. */
  outbox: Message[];
  devices: (DeviceRecord & { user: number })[];
  /** Push token to user id. */
  pushTokens: Map<string, number>;
  /** Uploaded pictures by the random name in their address. */
  uploads: Map<string, Upload>;
  heartbeat: Heartbeat;
  /** Also each closet's own list holds them. */
  products: Map<number, Product>;
  purchases: Map<number, Purchase>;
  /** Of all purchases. */
  orders: Map<number, Order>;
  /** Purchases to which something can still happen by itself. */
  underway: Set<Purchase>;
  discounts: Discount[];
  /** Cards typed into the gateway's page, by the token that stands for one. */
  cardTokens: Map<string, Card>;
  tickets: Ticket[];
  /** People of the help desk are in the live chat. */
  isChatStaffed: boolean;
  relations: Relation[];
  banners: BannerRecord[];
  /** Litres saved, and when that was counted. */
  water: { total: number; counted: Date };
  tree: CategoryNode[];
  /** The lowest categories of the tree, where products are. */
  kinds: Kind[];
  brands: Brand[];
  sizes: Size[];
  tags: TagRecord[];
  colours: ColorRecord[];
  carriers: CarrierRecord[];
  /** Of every carrier, the pickup offices too. */
  branches: CarrierBranchRecord[];
  localities: LocalityRecord[];
  /** One for each locality. */
  towns: Town[];
  /** What buyers saved; also each buyer's own list holds them. */
  destinations: Map<number, AddressRecord>;
}

/** Long histories, which are made once they may be seen: they would double the time that a start takes. */
export interface Later {
  /** Whose sign-in makes them. */
  accounts: Set<User>;
  make(): void;
}

/** What the app asks before anything else. The spelling is the app's. */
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
  /** The closet's kind, states and programme roles. */
  roles: string[];
  blocked: boolean;
  created: Date;
  lastActivity: Date;
  gender: 'male' | 'female' | 'dont_tell' | null;
  birthDate: string | null;
  /** Tax id, "NN-NNNNNNNN-N". */
  personId: string | null;
  description: string | null;
  /** What a brand gave with its request for a showroom. */
  showroomLinks: string[];
  /** Where the profile picture is drawn from (photos.ts). */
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
  /** Since when. */
  following: Map<User, Date>;
  followers: Set<User>;
  followingChanged: Date | null;
  favourites: Map<Product, Date>;
  favouritesChanged: Date | null;
  /** Whom she keeps from buying and asking. */
  blocks: Set<User>;
  cart: Set<Product>;
  /** Where her purchases may go, newest first. */
  destinations: AddressRecord[];
  /** The branches where she hands parcels in, newest first. */
  handIns: AddressRecord[];
  /** Newest first. */
  purchases: Purchase[];
  cards: Card[];
  alerts: Alert[];
  /** Received, newest first. */
  reviews: Review[];
  /** Orders from her closet, newest first. */
  sales: Order[];
  /** How many she had finished before this market began. */
  earlierSales: number;
  /** Percentages of a sale: what the marketplace keeps, and the VAT withheld. */
  commission: number;
  withheld: number;
  /** Her account. */
  money: Money[];
  /** Newest first. */
  movements: Movement[];
  /** Her questions about the products of others, newest first. */
  threads: Thread[];
  /** Newest first. */
  notices: Notice[];
  /** In the programme of resellers and suppliers. */
  partner: Member | null;
  /** Accounts of the seeds: the name by which tests find them, and what they are for. */
  seed?: { key: string; about: string };
}

export interface SellingAddress {
  region: number;
  street: string;
  /** Old addresses lack it. */
  number: string | null;
  additional: string | null;
  postalCode: string;
}

export interface Pin {
  purpose: 'signIn' | 'registration' | 'contact' | 'newContact' | 'password' | 'payout' | 'withdrawal';
  code: string;
  channel: Message['channel'];
  to: string;
  /** What waits for the PIN. */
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
  /** What its logo shows; some have none. */
  emblem?: string;
  featured: boolean;
  popular: boolean;
}

/** "38" is one size, whoever wears it; `worn` says by whom and on which part of the body. */
export interface Size extends Named {
  worn: Partial<Record<NonNullable<SizeRecord['category']>, ('top' | 'bottom' | 'shoes')[]>>;
}

/** What products of one lowest category have in common. */
export interface Kind {
  node: SubSubCategoryNode;
  parent: SubCategoryNode;
  top: CategoryNode;
  garment: Garment;
  sizes: Size[];
  /** Names of tags. */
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
  /** Under which agreement of the programme it is sold: its supplier gets half. */
  relation: Relation | null;
  /** What each photo is drawn from (photos.ts), the main one first. */
  photos: string[];
  published: Date;
  views: number;
  likedBy: Set<User>;
  /** Who wants to be told when the reservation falls. */
  waiting: Set<User>;
  /** The best one first: it is the one the seller answers. */
  offers: Offer[];
  /** Newest first. */
  threads: Thread[];
  /** Why it was refused. */
  rejection: string | null;
  republishedAs: Product | null;
}

export interface Offer {
  id: number;
  buyer: User;
  /** Live: accepted or countered, and the price for everybody. */
  status: 'STATUS_PENDING' | 'STATUS_LIVE';
  value: number;
  counter: number | null;
  /** When its 48 hours began. */
  edited: Date;
}

/** A search whose new products a user is told about. */
export interface Alert {
  id: number;
  alias: string;
  frequency: AlertFrequency;
  /** Ids, where the things have one. */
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

/** A membership, on either side or on both. Who leaves and comes back gets a new one. */
export interface Member {
  id: number;
  user: User;
  /** Switched off, it changes nothing for her. */
  active: boolean;
  since: Date;
  /** A reseller who wants no new suppliers. */
  paused: boolean;
  /** Where she meets the other side. */
  regions: LocalityRecord[];
  /** What a supplier wants to hand over. */
  brands: NonNullable<PartnerRecord['supplier_brands']>;
  subCategories: NonNullable<PartnerRecord['supplier_subcategories']>;
  /** How many training videos a reseller has watched. */
  watched: number;
  trainingFailed: boolean;
  /** Why she wants to leave while agreements are in force: the staff decide. */
  leaving: string | null;
}

/** What a supplier and a reseller have agreed on. */
export interface Relation {
  id: number;
  reseller: Member;
  supplier: Member;
  status: PartnerStatus;
  /** What the SKUs of its garments begin with. */
  code: string;
  /** It has so many of them. */
  garments: number;
  created: Date;
  approved: Date | null;
  ended: Date | null;
  signed: Record<PartnerSide, boolean>;
  /** The latest delivery of garments. */
  delivery: Delivery | null;
  /** Why somebody wanted to end it, the last one at the end. */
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
  /** The reseller has it. */
  approved: boolean;
}

export interface PartnerMessage {
  id: number;
  /** None: the marketplace wrote it. */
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

/** What one user asks about one product, with all that follows. */
export interface Thread extends Comment {
  product: Product;
  /** Oldest first. */
  replies: Comment[];
  seenBySeller: boolean;
  seenByBuyer: boolean;
}

/** What happened that concerns her. */
export interface Notice {
  id: number;
  /** The app shows "CONTRACT" alone. */
  type: 'CONTRACT' | 'CAMPAIGN' | 'WITHDRAWN';
  /** In which of her roles. */
  as: 'BUYER' | 'SELLER';
  seen: boolean;
  at: Date | null;
  title: string;
  body: string;
  link: string | null;
  /** Who did it. */
  by: User | null;
  /** Address of a picture in place of hers. */
  image?: string;
  about: Product | null;
}

export interface Review {
  id: number;
  author: User;
  /** Several for what VIPs and celebrities sent together. */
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
  /** Oldest first: the first one is what she wrote when she opened it. */
  comments: TicketComment[];
}

export interface TicketComment {
  id: number;
  /** The help desk when null. */
  author: User | null;
  html: string;
  at: Date | null;
  files: TicketFile[];
}

export interface TicketFile {
  id: number;
  type: string;
  /** What it shows, or the random name of what it holds. */
  photo?: string;
  upload?: string;
  hasThumbnail: boolean;
}

// Shipping

/** A locality, and what its branches and the prices come from. */
export interface Town {
  region: LocalityRecord;
  postalCode: number;
  /** Degrees. */
  south: number;
  west: number;
  /** A letter for each (placesTable.ts). */
  branches: string;
}

// Trade

/** What was bought and paid at once; the app calls it an order group. */
export interface Purchase {
  /** Eight digits, as that of an order: the help desk knows them by that. */
  id: number;
  buyer: User;
  /** One for each parcel. */
  orders: Order[];
  /** From before there were groups: its buyer sees its one order alone. */
  single: boolean;
  created: Date;
  accredited: Date | null;
  discount: Discount | null;
  /** Of what account money does not pay. */
  payment: Payment | null;
}

/** What one parcel holds: the products of a closet, or of all VIPs and celebrities of the purchase. */
export interface Order {
  id: number;
  purchase: Purchase;
  status: OrderStatus;
  /** How long the present state lasts: to pay, to ship, to ask for an exchange, to send it back. */
  checkpoint: Date | null;
  finalized: Date | null;
  sales: Sale[];
  items: Item[];
  /** Before a promotion pays for it. */
  shipping: number;
  promotions: AppliedPromotion[];
  /** Its share of the purchase's discount. */
  discount: number;
  /** The account money that pays for it. */
  credit: Change[];
  /** The return of an exchange first, the order's own last. */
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
  /** What lowered it. */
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
  /** Addresses of pictures, as those of a product. */
  photos: string[];
  /** Whether the seller pays for it; null until the staff know. */
  punished: boolean | null;
  /** What the staff say of it. */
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
  /** Opens the hosted checkout. */
  preference: string | null;
  /** What is told at the counter of a cash network, and the page that explains it. */
  reference: string | null;
  page: string | null;
  /** Why a receipt was refused. */
  rejection: string | null;
  /** What the gateway will say by itself, and when. */
  verdict: { at: Date; accept: boolean } | null;
}

export interface Card {
  id: string;
  firstDigits: string;
  lastDigits: string;
  month: number;
  year: number;
  holder: string;
}

/** Of a campaign, or by a code. */
export interface Discount {
  id: number;
  code: string | null;
  name: string;
  description: string;
  /** Pesos, a percentage of the products, the cheaper half of them, or the shipping of a kind. */
  kind: 'PESOS' | 'PERCENT' | 'TWO_FOR_ONE' | 'TO_BRANCH' | 'TO_HOME';
  value: number;
  /** What the products must cost. */
  minimum: number;
  firstPurchaseOnly: boolean;
  /** How often it can still be used. */
  left: number;
  /** Whose coupon it is. */
  owner: User | null;
}

export interface Shipment {
  carrier: CarrierRecord;
  status: ShippingStatus;
  /** Once there is a label. */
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

/** Money that came into an account, and what is left of it. Where it came from says what it is good for. */
export interface Money {
  from: 'sale' | 'exchange' | 'other';
  /** The sale that brought it. */
  order: Order | null;
  left: number;
}

export interface Change {
  money: Money;
  /** With its sign. */
  value: number;
}

/** A line of the account: all of them add up to what is left. */
export interface Movement {
  type: FinancialRecord['type'];
  at: Date;
  changes: Change[];
  order: Order | null;
  message: string | null;
  /** How far a withdrawal is. */
  payout: 'CREATED' | 'PROCESSING' | 'REJECTED' | 'ACCREDITED' | null;
  /** Of the programme of resellers and suppliers. */
  programme: boolean;
}
