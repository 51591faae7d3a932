namespace Game.Reception.Hub.Transition;

/// <summary>The card of a feast's dish.</summary>
public sealed class HalloweenTransition : Transition
{
    const float Delay = 0.5f;

    public required Dishes dishes { get; init; }

    /// <summary>True for a dish that has no game yet.</summary>
    bool _cammingSoon => !AddressableSceneLoader.Has(game => game is HalloweenSceneProviderAttribute provider
        && provider.DishType == dishes);

    /// <summary>Adds a label to the card of a dish that has no game yet.</summary>
    protected override void OnStart()
    {
        if (_cammingSoon)
            Node.AddLabel(LocalizationManager.GetString("dish_soon"), new(0, 44), 36, at: At.Bottom, name: "Soon").TakesTouches = false;
    }

    public void GoTo()
    {
        if (!_cammingSoon) SaveChoise((int)dishes, HalloweenDishKeys.SelectedDishKey, Delay);
    }
}
