using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>Buttons beside the doll's head, back, hands and legs, which can be touched themselves, too. One tap makes one choice.</summary>
sealed class ChairZonesSelectorPanel : Component
{
    const float ButtonSize = 170;

    /// <summary>The buttons' distances from the middle of their zones, so that they cover neither the face nor the button that leads home.</summary>
    static readonly Vector2[] beside = [new(-0.95f, 0.6f), new(-1, -0.5f), new(0.55f, 0.5f), new(0.5f, 0.5f)];

    /// <summary>Where each of them is, from the chair's foot: the middle and the radius.</summary>
    static readonly (Vector2 Middle, float Radius)[] body =
        [(new(-1.8f, 5.1f), 1.5f), (new(-0.9f, 3.5f), 0.8f), (new(0.1f, 3.1f), 0.65f), (new(1.5f, 1.45f), 1.05f)];

    public event Action<ChairZoneType>? OnSelectedZone;
    public event Action? OnShow, OnHide;

    /// <summary>Called when the doll is touched while nothing is being chosen for her.</summary>
    public event Action? OnTouchedEarly;

    public required Node PanelObject { get; init; }
    public required IReadOnlyList<ButtonHeatingSelector> HeatingZoneSelectors { get; init; }

    public static ChairZonesSelectorPanel AddTo(Chair chair)
    {
        var canvas = chair.Node.AddWorldCanvas("Zones", default, new(100), order: Chair.Before + 60).Node;
        canvas.Active = false;
        return chair.Node.Add("Zone choice").Add(new ChairZonesSelectorPanel
        {
            PanelObject = canvas, HeatingZoneSelectors = [.. Enum.GetValues<ChairZoneType>().Select(zone => AddButton(canvas, zone))],
        });
    }

    static ButtonHeatingSelector AddButton(Node canvas, ChairZoneType zone)
    {
        var place = Chair.PlaceOf(zone) + beside[(int)zone];
        return canvas.AddButton("ui/buttons/round-primary", Art["zone-" + zone.ToString().ToLowerInvariant()], position: place * 100,
            size: new(ButtonSize), name: $"Zone{zone}")
            .Node.Add(new ButtonHeatingSelector(zone));
    }

    protected override void OnCreate()
    {
        foreach (var selector in HeatingZoneSelectors) selector.OnButtonClicked += Select;
        foreach (var zone in Enum.GetValues<ChairZoneType>())
        {
            var part = Node.Add(zone.ToString(), body[(int)zone].Middle);
            part.Add(new CircleCollider(body[(int)zone].Radius) { IsTrigger = true });
            part.Add<PointerClickHandler>().OnClick(_ =>
            {
                if (PanelObject.Active) Select(zone);
                else OnTouchedEarly?.Invoke();
            });
        }
    }

    /// <summary>Chooses what a tool was let go on, if it needs one of them.</summary>
    public void Touch(Vector2 place)
    {
        var zone = Array.FindIndex(body, part => Vector2.Distance(Node.FromWorld(place), part.Middle) < part.Radius);
        if (zone >= 0) Select((ChairZoneType)zone);
    }

    void Select(ChairZoneType zone)
    {
        if (!PanelObject.Active) return;
        OnSelectedZone?.Invoke(zone);
        SetActiveSelectors(false);
    }

    public void SetActiveSelectors(bool active)
    {
        if (PanelObject.Active == active) return;
        PanelObject.Active = active;
        (active ? OnShow : OnHide)?.Invoke();
    }
}
