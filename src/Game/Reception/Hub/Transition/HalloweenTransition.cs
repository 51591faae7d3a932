namespace Game.Reception.Hub.Transition;

/// <summary>A feast's dish to choose.</summary>
public sealed class HalloweenTransition : Transition
{
    const float Delay = 0.5f;

    public required Dishes dishes { get; init; }

    /// <summary>Nobody has cooked it yet.</summary>
    bool _cammingSoon => !AddressableSceneLoader.Has(game => game is HalloweenSceneProviderAttribute provider
        && provider.DishType == dishes);

    /// <summary>A label on the card says so.</summary>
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
