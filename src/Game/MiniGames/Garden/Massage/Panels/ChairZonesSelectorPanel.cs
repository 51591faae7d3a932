using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>Buttons on the doll: head, back, hands and legs. One tap makes one choice.</summary>
sealed class ChairZonesSelectorPanel : Component
{
    const float ShowDuration = 0.7f, ButtonSize = 170;

    /// <summary>From the middle of their zones, so that they don't cover the face.</summary>
    static readonly Vector2[] beside = [new(-0.7f, 1.5f), new(-1, -0.5f), new(0.55f, 0.5f), new(0.5f, 0.5f)];

    public event Action<ChairZoneType>? OnSelectedZone;
    public event Action? OnShow, OnHide;

    public required IReadOnlyList<Button> HeatingZoneSelectors { get; init; }

    public static ChairZonesSelectorPanel AddTo(Chair chair)
    {
        var canvas = chair.Node.AddWorldCanvas("Zones", default, new(100), order: Chair.Before + 60).Node;
        var buttons = Enum.GetValues<ChairZoneType>().Select(zone => canvas.AddButton("ui/buttons/round-primary", Art["zone-" + zone.ToString().ToLowerInvariant()],
            position: (Chair.PlaceOf(zone) + beside[(int)zone]) * 100, size: new(ButtonSize), name: $"Zone{zone}")).ToArray();
        canvas.Active = false;
        return canvas.Parent!.Add("Zone choice").Add(new ChairZonesSelectorPanel { HeatingZoneSelectors = buttons, panelObject = canvas });
    }

    Node panelObject = null!;

    protected override void OnCreate()
    {
        for (var i = 0; i < HeatingZoneSelectors.Count; i++)
        {
            var zone = (ChairZoneType)i;
            HeatingZoneSelectors[i].Clicked += () => Select(zone);
        }
    }

    void Select(ChairZoneType zone)
    {
        if (!panelObject.Active) return;
        AudioController.PlaySound("tap");
        OnSelectedZone?.Invoke(zone);
        SetActiveSelectors(false);
    }

    public void SetActiveSelectors(bool active)
    {
        if (panelObject.Active == active) return;
        panelObject.Active = active;
        (active ? OnShow : OnHide)?.Invoke();
        if (!active) return;
        for (var i = 0; i < HeatingZoneSelectors.Count; i++)
            HeatingZoneSelectors[i].Node.ScaleTo(1, ShowDuration).From(Vector2.Zero).With(Ease.OutElastic).After(0.1f * i);
    }
}
