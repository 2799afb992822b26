import BedDoubleGlyph from 'lucide-react-native/icons/bed-double';
import BusGlyph from 'lucide-react-native/icons/bus';
import CarGlyph from 'lucide-react-native/icons/car';
import CarTaxiFrontGlyph from 'lucide-react-native/icons/car-taxi-front';
import ConciergeBellGlyph from 'lucide-react-native/icons/concierge-bell';
import FuelGlyph from 'lucide-react-native/icons/fuel';
import MailGlyph from 'lucide-react-native/icons/mail';
import PlaneGlyph from 'lucide-react-native/icons/plane';
import PlugZapGlyph from 'lucide-react-native/icons/plug-zap';
import ShapesGlyph from 'lucide-react-native/icons/shapes';
import ShoppingBagGlyph from 'lucide-react-native/icons/shopping-bag';
import ShoppingBasketGlyph from 'lucide-react-native/icons/shopping-basket';
import UtensilsGlyph from 'lucide-react-native/icons/utensils';
import {lineIcon} from './lineIcon';
import type {VectorAsset} from './types';

/** By the merchant category group of an expense, to the letter. */
export const merchantCategoryIcons = {
    Airlines: lineIcon(() => PlaneGlyph),
    Commuter: lineIcon(() => BusGlyph),
    Gas: lineIcon(() => FuelGlyph),
    Goods: lineIcon(() => ShoppingBagGlyph),
    Groceries: lineIcon(() => ShoppingBasketGlyph),
    Hotel: lineIcon(() => BedDoubleGlyph),
    Mail: lineIcon(() => MailGlyph),
    Meals: lineIcon(() => UtensilsGlyph),
    Miscellaneous: lineIcon(() => ShapesGlyph),
    Rental: lineIcon(() => CarGlyph),
    Services: lineIcon(() => ConciergeBellGlyph),
    Taxi: lineIcon(() => CarTaxiFrontGlyph),
    Utilities: lineIcon(() => PlugZapGlyph),
} as const satisfies Record<string, VectorAsset>;
