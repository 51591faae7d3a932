using Game.Kit.Seasons;

namespace Walks.Seasons;

/// <summary>A game of Halloween or winter: one of the dishes that the fresh bar then has. It is played on a day in the middle of its feast.</summary>
abstract class FeastDish : WalkThrough
{
    /// <summary>May depend on the seed.</summary>
    protected abstract Dishes Kind { get; }

    bool IsWinter => Kind >= Dishes.WinterCookies;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.FRESH_BAR;
    public override Scenes Scene => Scenes.EventScene;
    public override DateTime? Day => IsWinter ? new(2027, 12, 20, 12, 0, 0) : new(2027, 10, 25, 12, 0, 0);
    public override int Reward => 20;
    public override ResourceType Currency => IsWinter ? ResourceType.Snowflake : ResourceType.Pumpkin;
    protected override string Card => $"{Entry}{Kind}";

    protected override void NoteChoice()
    {
        PickedDish.Forget();
        Preferences.SetInt(HalloweenDishKeys.SelectedDishKey, (int)Kind);
    }
}
