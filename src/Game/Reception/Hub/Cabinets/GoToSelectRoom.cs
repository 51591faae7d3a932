namespace Game.Reception.Hub.Cabinets;

/// <summary>A tap lays the icons of the rooms in a ring around the one who is asked where to go.</summary>
public sealed class GoToSelectRoom : Component
{
    const float Radius = 2;

    /// <summary>Its children are the icons.</summary>
    public required Node perent { get; init; }

    protected override void OnEnable() => HitChecker.endTap += Tap;

    protected override void OnDisable() => HitChecker.endTap -= Tap;

    void Tap()
    {
        if (ScriptsController.Instance!.hitChecker.IsTap && ScriptsController.CheckTapToObject(Node)) Show();
    }

    /// <summary>The first one stands on top, the others follow clockwise.</summary>
    public void Show()
    {
        var icons = perent.Children;
        for (var i = 0; i < icons.Count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / icons.Count);
            icons[i].WorldPosition = perent.WorldPosition + new Vector2(sin, cos) * Radius;
        }
    }
}
