/*
 * Fills the pot from a held tool, with water or fertilizer according to the type. The process
 * added to the tool's node raises events that switch animation and sound, while Fill hands the
 * progress to the pot method that shows it. When Fill is done, the tool slides away.
 */
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>
/// Lets the child hold the watering can or the fertilizer over the pot until there is enough. The progress stays when the child lets go.
/// </summary>
sealed class PouringState(BonsaiStage stage, BonsaiInstrumentType type) : BonsaiState(stage)
{
    /// <summary>
    /// Any type other than the watering can is treated as fertilizer throughout this class.
    /// </summary>
    bool IsWater => type == BonsaiInstrumentType.WateringCan;

    protected override Enum AnalyticsStep => BonsaiAnalyticsStateConverter.ConvertToAnalyticsStep(type);

    protected override async Task Play()
    {
        var (pot, tool) = (Stage.Pot, await Take(type));
        var (place, share) = IsWater
            ? (pot.WateringZone, DefaultPotModel.WateringIncome)
            : (pot.FertilizerZone, DefaultPotModel.FertilizeIncome);
        var process = tool.Node.Add(new SprinkleProcessModel(tool.DragToZone, place, share) { Falls = true });
        tool.Targets = () => pot.Soil;
        var pouring = tool.Node.Require<PouringAnimator>();
        // Switches animation and sound together, so that neither outlasts the other when the child
        // moves away.
        void Pour(bool pours)
        {
            pouring.EnableAnimation(pours);
            Stage.Sounds.Play(IsWater ? "bonsai-water" : "bonsai-fertilizer", pours);
        }
        process.OnStartedMix += () => Pour(true);
        process.OnEndedMix += () => Pour(false);
        await Until(Fill(process, changed: IsWater ? pot.SetSoilWatering : pot.SetFertilizerImpactParticleAlpha));
        Stage.Icons.SetInstrumentAsPassed(type);
        await Until(Stage.Tools.HideInstrument(tool));
    }
}
