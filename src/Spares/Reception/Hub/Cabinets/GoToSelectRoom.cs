using Game.Reception.Hub;

namespace Spares.Reception.Hub.Cabinets;

/// <summary>Puts the icons of the rooms in a ring around their parent when its own node is tapped.</summary>
public sealed class GoToSelectRoom : Component
{
    const float Radius = 2;

    /// <summary>The parent of the icons.</summary>
    public required Node perent { get; init; }

    protected override void OnEnable() => HitChecker.endTap += Tap;

    protected override void OnDisable() => HitChecker.endTap -= Tap;

    void Tap()
    {
        if (ScriptsController.Instance!.hitChecker.IsTap && ScriptsController.CheckTapToObject(Node)) Show();
    }

    /// <summary>Shows the icons. The first one is on top, the others follow clockwise.</summary>
    public void Show()
    {
        var icons = perent.Children;
        for (var i = 0; i < icons.Count; i++)
            icons[i].WorldPosition = perent.WorldPosition + Vector2.UnitY.Turned(-360f * i / icons.Count) * Radius;
    }
}
