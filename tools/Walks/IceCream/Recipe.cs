namespace Walks.IceCream;

/// <summary>One recipe of the parlour on the roof: its card is tapped, then the helping hand leads to the end.</summary>
/// <param name="name">The name of its card.</param>
abstract class Recipe(string name) : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.MAKING_ICE_CREAM;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        child.Tap(name);
        Make(child);
    }

    /// <summary>Plays from the recipe's first step until the win panel comes, and checks the result.</summary>
    protected abstract void Make(Child child);
}
