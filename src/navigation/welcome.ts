import type { SizeChoice } from '../base/profileChoices';
import type { CategoryNode, SubCategoryNode } from '../base/records/catalogue';

/** A page of a brand on Facebook. */
interface FacebookPage {
  id: string;
  name: string;
  link: string;
}

/** The first steps of a new member. They are pages of `Auth` too. */
export type WelcomeRoutes = {
  ProfilePhoto: undefined;
  /**
   * The flags say what the page asks for. One alone fills a gap in the personal data, all
   * three together are one of the first steps.
   */
  PersonalSetup:
    | {
        username?: string | null;
        editGender?: boolean;
        editBirthDate?: boolean;
        editSubCats?: boolean;
        /** For a member who registered long ago: asks her for what is missing. */
        alreadyRegistered?: boolean;
      }
    | undefined;
  SelectSize: {
    /** The categories and sub-categories that the user likes. */
    subCategories: (CategoryNode | SubCategoryNode)[];
    /** The whole tree of categories. */
    categories: CategoryNode[];
  };
  Brands: { selectedSizes: SizeChoice; selectedSubCats: SubCategoryNode[]; categories: CategoryNode[] };
  FollowClosets: undefined;
  SocialNetwork: { fbLink?: string } | undefined;
  FacebookPages: { fbPages: FacebookPage[] };
  Rewards: undefined;
};
