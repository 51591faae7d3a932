/*
 * Names the products, ingredients and analytics steps by fixed numbers. Product names also become
 * part of text keys, such as "cosmetics_made_Blush", so renaming one changes the key.
 */
namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>The kinds of cosmetics that can be made.</summary>
enum CosmeticsType { Blush = 0, EyeShadow = 1, Lipstick = 2, Cream = 3 }

enum CosmeticIngredientType
{
    Honey = 0, CoconutButter = 1, OliveOil = 2, Clay = 3, Glitter = 4, EssentialOil = 5, MineralPowder = 6, Talc = 7,
}

/// <summary>
/// The creation steps are the CosmeticsType values plus one: Cream is 3 and cream_creation is 4.
/// </summary>
enum CosmeticAnalyticsStep
{
    chose_cosmetics = 0,
    blush_creation = 1, eye_shadow_creation = 2, lipstick_creation = 3, cream_creation = 4,
    clay_add = 5, coconut_butter_add = 6, essential_oil_add = 7, glitter_add = 8, honey_add = 9, mineral_powder_add = 10,
    olive_oil_add = 11, talc_add = 12,
}
