import type { SizeChoice } from '../base/profileChoices';
import type { CategoryNode, SubCategoryNode } from '../base/records/catalogue';

/** A page of a brand on Facebook. */
export interface FacebookPage {
  id: string;
  name: string;
  link: string;
}

/** The first steps of a new member, in `Auth` too. */
export type WelcomeRoutes = {
  ProfilePhoto: undefined;
  /** Asks for what the flags say. One alone is a gap in the personal data, all three are the next of the first steps. */
  PersonalSetup:
    | {
        username?: string | null;
        editGender?: boolean;
        editBirthDate?: boolean;
        editSubCats?: boolean;
        /** Asks a member of long standing for more. */
        alreadyRegistered?: boolean;
      }
    | undefined;
  SelectSize: {
    /** Those she likes, of both levels. */
    subCategories: (CategoryNode | SubCategoryNode)[];
    /** The whole tree. */
    categories: CategoryNode[];
  };
  Brands: { selectedSizes: SizeChoice; selectedSubCats: SubCategoryNode[]; categories: CategoryNode[] };
  FollowClosets: undefined;
  SocialNetwork: { fbLink?: string } | undefined;
  FacebookPages: { fbPages: FacebookPage[] };
  Rewards: undefined;
};
