namespace Game.Reception.Hub.Transition;

/// <summary>The card of a dish. The kitchen reads which one was chosen.</summary>
public sealed class TransitionSavePickDish : Transition
{
    public const string DishKey = PickedDish.Key;

    const float Delay = 0.5f;

    public required DishType type { get; init; }

    public void SaveChoise() => SaveChoise((int)type, DishKey, Delay);
}
