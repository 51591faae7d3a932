namespace Game.MiniGames.Garden.Bonsai;

/// <summary>The steps of the game. The numbers don't give the order of play: 15 to 17 come in between.</summary>
public enum BonsaiGrowingStates
{
    BonsaiChose = 0, SoilFillUp = 1, SoilDigUp = 2, SeedPlant = 3, Watering = 4, SeedGrowing = 5, FertilizeTreatment = 6,
    InsecticideTreatment = 7,
    BonsaiAppear = 8, ScissorsTrimming = 9, UnwiringBonsai = 10, BonsaiGrowing = 11, PotShapeChose = 12, PotColorChose = 13, Final = 14,
    SproutGrowingSecondPhase = 15, WiringBonsai = 16, SproutGrowingThirdPhase = 17,
}

/// <summary>The steps' names in the analytics, with the same numbers.</summary>
public enum BonsaiAnalyticsStep
{
    bonsai_chose = 0, soil_fill_up = 1, soil_dig_up = 2, seed_plant = 3, watering = 4, seed_growing = 5, fertilize_treatment = 6,
    insecticide_treatment = 7, bonsai_appear = 8, scissors_trimming = 9, unwiring_bonsai = 10, bonsai_growing = 11, pot_shape_chose = 12,
    pot_color_chose = 13, final = 14, sprout_growing_second_phase = 15, wiring_bonsai = 16, sprout_growing_third_phase = 17,
}

public enum BonsaiInstrumentType { SoilPack, Shovel, Seed, WateringCan, Fertilizer, Insecticide, ScissorsLeaves, ScissorsWire, Wire }

public enum BonsaiPotType { PotType_0, PotType_1, PotType_2, PotType_3, PotType_4 }

public static class BonsaiAnalyticsStateConverter
{
    /// <summary>Returns the step in which a tool is used, for tools whose steps are named after them.</summary>
    public static BonsaiAnalyticsStep ConvertToAnalyticsStep(BonsaiInstrumentType instrument) => instrument switch
    {
        BonsaiInstrumentType.SoilPack => BonsaiAnalyticsStep.soil_fill_up,
        BonsaiInstrumentType.Seed => BonsaiAnalyticsStep.seed_plant,
        BonsaiInstrumentType.WateringCan => BonsaiAnalyticsStep.watering,
        BonsaiInstrumentType.Fertilizer => BonsaiAnalyticsStep.fertilize_treatment,
        BonsaiInstrumentType.Insecticide => BonsaiAnalyticsStep.insecticide_treatment,
        BonsaiInstrumentType.ScissorsWire => BonsaiAnalyticsStep.unwiring_bonsai,
        BonsaiInstrumentType.Wire => BonsaiAnalyticsStep.wiring_bonsai,
        _ => throw new ArgumentOutOfRangeException(nameof(instrument), $"State {instrument} is not supported to convert."),
    };
}
