using Game.MiniGames.Workshops.Cosmetics.Ingredients;
using Game.MiniGames.Workshops.Cosmetics.Made;

namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>The things on stage that all steps work with.</summary>
sealed class CosmeticsStage : Component
{
    public required CosmeticsCameraService Camera { get; init; }
    public required BowlCosmetics Bowl { get; init; }
    public required CosmeticIngredientsProvider Ingredients { get; init; }
    public required CosmeticsProvider Cosmetics { get; init; }
    public required CosmeticUIService UI { get; init; }
    public required FakeFadeService Fade { get; init; }

    /// <summary>The panels for clay, extracts and glitter, and for the colours of eye shadow.</summary>
    public required SelectableItemsPanel ClayColors { get; init; }
    public required SelectableItemsPanel EssenceExtracts { get; init; }
    public required SelectableItemsPanel GlitterColors { get; init; }
    public required SelectableItemsPanel DrawColors { get; init; }

    /// <summary>The panels with the forms of each thing.</summary>
    public required IReadOnlyDictionary<CosmeticsType, SelectableItemsPanel> Forms { get; init; }

    /// <summary>The steps of the game. Those after the choice are added when the child has chosen.</summary>
    public MissionController Steps { get; set; } = null!;
}
