import { Cubit } from '#core/Cubit.ts';
import { AppThemeTypes, CarFamily } from '#data/models/enumerations.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import { preferences } from '#frame/storage/preferences.ts';

/** The look of the app. The second brand takes on the look of the family that the user's vehicle belongs to. */
export class AppThemeCubit extends Cubit<AppThemeTypes> {
  readonly #isVesmar: boolean;

  constructor(isVesmar = isVesmarBrand) {
    super(storedThemeType(isVesmar));
    this.#isVesmar = isVesmar;
  }

  selectCarFamilyTheme(family: CarFamily | null): void {
    const look = this.#isVesmar ? AppThemeTypes.vesmar : familyLooks[family ?? CarFamily.quenmoor];
    preferences.set(storageKey, look);
    this.emit(look);
  }
}

const storageKey = 'selected_theme_type';

const familyLooks: Readonly<Record<CarFamily, AppThemeTypes>> = {
  [CarFamily.stratavale]: AppThemeTypes.strataveil,
  [CarFamily.tiravon]: AppThemeTypes.tiravon,
  [CarFamily.bastrel]: AppThemeTypes.bastrel,
  [CarFamily.quenmoor]: AppThemeTypes.quenmoor,
};

/** The preference may be missing, or come from the other brand's app. */
function storedThemeType(isVesmar = isVesmarBrand): AppThemeTypes {
  if (isVesmar) return AppThemeTypes.vesmar;
  const stored = preferences.text(storageKey);
  return Object.values(familyLooks).find(look => look === stored) ?? AppThemeTypes.quenmoor;
}
