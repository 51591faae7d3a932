/*
 * Puts the jar down beside the cup, loads a spoon at its mouth and tips it over the cup. StartAdd
 * runs the arrival and the loading, then hands over to PourSpoon, whose own sequence fills a
 * powder layer, hides the jar and ends the work through AddJarPowderFunctional.
 */
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>A jar of powder. It is put down beside the cup, and its spoon moves over.</summary>
sealed class JarGeneralIngredient : IngredientStyle
{
    const float ArrivalTime = 0.3f, SpoonTime = 0.4f, FillTime = 1, FillDelay = 0.4f, EmptyTime = 1.8f;
    const float SpoonSize = 0.42f, TipAngle = 50;

    Scoop spoon = null!;

    /// <summary>The seconds in which the spoon takes powder.</summary>
    public float DelayShowSpoon { get; init; } = 0.75f;

    public required Vector2 Mouth { get; init; }
    public required Color Color { get; init; }

    protected override void OnCreate()
    {
        spoon = Scoop.AddTo(Node, KitchenEffects.Art, "spoon", "spoon-heap", order: 2, touch: new(1, 1));
        spoon.Node.Scale = new(SpoonSize);
        spoon.Load.Tint = Color;
        spoon.Node.Active = false;
    }

    protected override void StartAdd(CoffeeCup cup)
    {
        var functional = FunctionalOf<AddJarPowderFunctional>(cup);
        new Sequence()
            .Append(StandBeside(cup, ArrivalTime))
            .Call(GrabSpoon).Pause(DelayShowSpoon)
            .Call(() => PourSpoon(cup, functional));
    }

    void GrabSpoon()
    {
        (spoon.Node.Position, spoon.Node.Rotation, spoon.Node.Active) = (Mouth + new Vector2(0, 0.35f), 0, true);
        spoon.Load.Node.Active = false;
        spoon.Take().Forget();
    }

    void PourSpoon(CoffeeCup cup, AddJarPowderFunctional functional)
    {
        // This is the lip's offset once the spoon is scaled and turned. Subtracting it brings the
        // lip, not the spoon's origin, to the target. A lip at (1, 0) gives about (0.27, 0.32).
        var tipped = (spoon.Lip * SpoonSize).Turned(TipAngle);
        // FunctionalOf has already thrown if the cup has no content.
        var layers = cup.CoffeeReceiptCupPreset!.Layers;
        new Sequence()
            .Append(spoon.Node.MoveTo(functional.AddSpoonPoint - tipped, SpoonTime).With(Ease.InOutSine))
            .Append(spoon.Node.TurnTo(TipAngle, FillDelay))
            .Call(() =>
            {
                spoon.Drop().Forget();
                // Only the first unpoured layer counts, and if it isn't powder, nothing is filled.
                // Filling takes 1 second of the 1.4 that follow, so it ends before FinishAdd.
                if (layers.FirstOrDefault(layer => !layer.IsPoured) is { IsPowder: true } layer) layer.PourIn(FillTime);
            })
            .Pause(EmptyTime - FillDelay)
            .Call(() =>
            {
                spoon.Node.Active = false;
                Node.Active = false;
                functional.FinishAdd();
            });
    }
}
