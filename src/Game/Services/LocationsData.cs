namespace Game.Services;

/// <summary>The places of the house by the names under which visits are noted. Two scenes can be one place.</summary>
public static class LocationsData
{
    /// <summary>None for a floor and for what lies between places.</summary>
    public static string? TryGetLocation(Scenes scene) => scene switch
    {
        Scenes.Barber or Scenes.IterationBarber => "BARBER_Floor_1",
        Scenes.Prepare or Scenes.Paint => "NAILS_Floor_1",
        Scenes.Makeup => "MAKE_UP_Floor_1",
        Scenes.FittingScene => "FITTING_Floor_1",
        Scenes.CreateCloth => "CREATE_CLOTH_Floor_1",
        Scenes.AccessorySelectType or Scenes.AccessoryCreation => "CREATE_ACCESSORY_Floor_1",
        Scenes.Sidekick => "MYSTERY_BALL_Floor_1",
        Scenes.HealthyBar => "FRESH_BAR_Floor_2",
        Scenes.AirHockey => "GAME_AIR_HOCKEY_Floor_2",
        Scenes.Pachinko => "GAME_PACHINKO_Floor_2",
        Scenes.Pinball => "GAME_PINBALL_Floor_2",
        Scenes.ConnectPair => "GAME_CONNECT_PAIR_Floor_2",
        Scenes.Sauna => "SAUNA_Floor_3",
        Scenes.WaterAerobics => "POOL_WATER_AEROBICS_Floor_3",
        Scenes.WaterVolleyball => "POOL_WATER_VOLLEYBALL_Floor_3",
        Scenes.SwimmingCompetition => "POOL_WATER_COMPETITION_Floor_3",
        Scenes.MassageChair => "MASSAGE_ROOM_Floor_4",
        Scenes.PerfumesCreation => "PERFUME_CREATION_Floor_4",
        Scenes.BonsaiGrowing => "BONSAI_GROWING_Floor_4",
        Scenes.RockGarden => "ROCK_GARDEN_Floor_4",
        Scenes.CosmeticsCreation => "COSMETIC_CREATION_Floor_4",
        Scenes.MakingIceCream => "MAKING_ICE_CREAM_Floor_5",
        Scenes.MakingCoffee => "MAKING_COFFEE_Floor_5",
        Scenes.CarbonatedDrinks => "CARBONATED_DRINKS_Floor_5",
        Scenes.FashionShow => "FASHION_SHOW_Floor_5",
        Scenes.CookingPopCorn => "COOKING_POPCORN_Floor_5",
        Scenes.Collections => "COLLECTIONS",
        Scenes.ReceptionFloor_1_Customization => "RECEPTION_CUSTOMIZATION_I_FLOOR",
        Scenes.ReceptionFloor_2_Customization => "RECEPTION_CUSTOMIZATION_II_FLOOR",
        Scenes.ReceptionFloor_3_Customization => "RECEPTION_CUSTOMIZATION_III_FLOOR",
        _ => null,
    };
}
