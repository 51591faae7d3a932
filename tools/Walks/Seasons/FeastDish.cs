namespace Walks.Seasons;

/// <summary>
/// A game of a feast: one of the dishes that the fresh bar offers during it. It is played on a day in the middle of its feast.
/// </summary>
abstract class FeastDish : WalkThrough
{
    /// <summary>
    /// The kind of dish at Halloween or in winter. The bar's dishes at Easter have a <see cref="WalkThrough.Dish"/> instead. Both may
    /// depend on the seed.
    /// </summary>
    protected abstract Dishes Kind { get; }

    protected override bool IsAdmired => true;

    bool IsWinter => Kind >= Dishes.WinterCookies;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.FRESH_BAR;
    public override Scenes Scene => Scenes.EventScene;
    public override DateTime? Day =>
        Dish != null ? new(2028, 4, 14, 12, 0, 0) : IsWinter ? new(2027, 12, 20, 12, 0, 0) : new(2027, 10, 25, 12, 0, 0);
    public override int Reward => 20;
    public override ResourceType Currency => Dish != null ? ResourceType.Eggs : IsWinter ? ResourceType.Snowflake : ResourceType.Pumpkin;
    protected override string Card => Dish != null ? base.Card : $"{Entry}{Kind}";

    protected override void NoteChoice()
    {
        PickedDish.Forget();
        if (Dish is { } dish) Preferences.SetInt(PickedDish.Key, (int)dish);
        else Preferences.SetInt(HalloweenDishKeys.SelectedDishKey, (int)Kind);
    }
}
