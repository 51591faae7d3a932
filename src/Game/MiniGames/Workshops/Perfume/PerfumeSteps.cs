namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The steps at the left edge.</summary>
enum PerfumeStageType { BowlMix = 0, FlaskFill = 1, GlassWaterPour = 2, FlaskMixPetals = 3 }

/// <summary>The names of the steps in the analytics. The essence (9) comes before the colour (8).</summary>
enum PerfumeAnalyticsStep
{
    flowers_select = 0,
    petals_drop = 1,
    petals_mix_in_bowl = 2,
    fill_flask_with_petals = 3,
    pour_water_into_flask = 4,
    petals_mix_in_flask = 5,
    boil_flask_mix = 6,
    chose_perfume_bottle = 7,
    chose_perfume_color = 8,
    drop_essence_into_bottle = 9,
    chose_sticker = 10,
}
