using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>A jug or a bottle. It glides over the cup, tips, pours as long as its sound lasts, and stands up again.</summary>
class PourGeneralIngredient : IngredientStyle
{
    const float ArrivalTime = 0.3f, SoundShare = 0.7f;

    static readonly Vector2 drift = new(0.5f, 0.5f);

    Spout spout = null!;
    Tween? drifting;

    /// <summary>The seconds of pouring. Half of them pass after the stream has ended.</summary>
    public float PouringTime { get; init; } = 0.5f;

    /// <summary>The seconds of tipping, and of standing up again.</summary>
    public float RotateTime { get; init; } = 0.7f;

    public required float Angle { get; init; }

    /// <summary>The sound of pouring, whose length is that of the pour.</summary>
    public required string PouringSound { get; init; }

    /// <summary>The place where the liquid leaves the vessel, from the node.</summary>
    public required Vector2 Mouth { get; init; }
    public required Color Color { get; init; }

    protected override void OnCreate() => spout = Node.Add("Spout", Mouth).Add(new Spout { Color = Color, Sound = "" });

    protected override void StartAdd(CoffeeCup cup)
    {
        var functional = FunctionalOf<AddPourIngredientFunctional>(cup);
        var length = AudioController.GetSound(PouringSound)!.Length;
        var tipped = Mouth.Turned(Angle);
        drifting = Node.MoveBy(drift, PouringTime / 2 + 0.75f * RotateTime + SoundShare * length).With(Ease.InOutSine)
            .After(RotateTime / 2 + ArrivalTime).Loop(2, LoopMode.BackAndForth);
        new Sequence()
            .Append(Node.MoveTo(functional.PourPoint - tipped, ArrivalTime))
            .Append(Node.TurnTo(Angle, RotateTime).With(Ease.InOutSine))
            .Pause(RotateTime / 2).Call(() => spout.Open(functional.CoffeeLiquid.Liquid))
            .Pause(RotateTime / 4).Call(() => Pour(functional.CoffeeLiquid, length))
            .Pause(SoundShare * length).Call(spout.Close)
            .Pause(PouringTime / 2)
            .Append(Node.TurnTo(0, RotateTime).With(Ease.InOutSine))
            .Call(() => CompleteAdd(functional));
    }

    void Pour(CoffeeLiquid layer, float length)
    {
        layer.PourIn(length);
        AudioController.PlaySound(PouringSound);
    }

    void CompleteAdd(AddPourIngredientFunctional functional)
    {
        drifting?.Kill();
        Node.Active = false;
        functional.FinishAdd();
    }
}
