namespace Game.Reception.Roof.Day;

/// <summary>Colours all dolls below its node as the light of the day makes them look.</summary>
sealed class DollsInTheLight(Sprite light) : Component
{
    protected override void OnLateUpdate()
    {
        foreach (var doll in Node.AllBelow<Skeleton>(inactiveToo: false)) doll.Tint = light.Tint.WithAlpha(doll.Tint.A);
    }
}
