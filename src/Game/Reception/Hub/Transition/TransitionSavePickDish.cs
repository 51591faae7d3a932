namespace Game.Reception.Hub.Transition;

/// <summary>A dish to choose. The kitchen reads which one it was.</summary>
public sealed class TransitionSavePickDish : Transition
{
    public const string DishKey = PickedDish.Key;

    const float Delay = 0.5f;

    public required DishType type { get; init; }

    public void SaveChoise() => SaveChoise((int)type, DishKey, Delay);
}
