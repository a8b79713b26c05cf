// The kinds of shelves that have no look yet. Each draws nothing and takes no room.
export const PromoShelf = () => null;
export const PopularCategoriesShelf = () => null;
export const MarketingPromotionsShelf = () => null;
export const HeroImageShelf = () => null;
export const HeroProductsShelf = () => null;
export const HeroCategoriesShelf = () => null;
export const JumboPromotionsShelf = () => null;
export const BrandsShelf = () => null;
