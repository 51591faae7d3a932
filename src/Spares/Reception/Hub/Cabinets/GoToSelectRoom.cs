using Game.Reception.Hub;

namespace Spares.Reception.Hub.Cabinets;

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
            icons[i].WorldPosition = perent.WorldPosition + Vector2.UnitY.Turned(-360f * i / icons.Count) * Radius;
    }
}
