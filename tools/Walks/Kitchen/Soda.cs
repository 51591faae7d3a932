namespace Walks.Kitchen;

/// <summary>A soda on the roof's counter.</summary>
sealed class Soda : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.CARBONATED_DRINKS;

    protected override void Play(Child child) => child.PlayAlong();
}
