using Game.MiniGames.Garden.Massage.States;
using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage;

public enum ChairZoneType { Head, Back, Hands, Legs }

/// <summary>A scent. Its colour fills the vapour and the diffuser's glass, and its motif floats in the vapour.</summary>
sealed record Aroma(string Name, Color Color)
{
    public static readonly Aroma[] All =
    [
        new("rose", Color.Hex("#FF8FB4")), new("orange", Color.Hex("#FFB65C")), new("mint", Color.Hex("#6FE0B6")),
        new("sea", Color.Hex("#74CFFF")), new("lavender", Color.Hex("#B79DFF")), new("vanilla", Color.Hex("#FBE3A0")),
    ];
}

/// <summary>The massage chair. It raises an event for everything that it is asked to do; the doll, the bar and the panels listen.</summary>
sealed class Chair : Component
{
    /// <summary>The sorting orders behind the doll and in front of her.</summary>
    public const int Behind = -40, Before = 40;

    const float Size = 1.1f;

    static readonly string[] aromaSounds = ["massage-vapour-1", "massage-vapour-2", "massage-vapour-3"];

    SimplePlaySound sound = null!;
    Aroma? aroma;

    public event Action<MassageChairHeatingZone>? OnSelectedHeatingZone;
    public event Action<ChairZoneType>? OnSelectedMassageZone;
    public event Action? OnSelectedAroma;

    public required IReadOnlyList<MassageChairHeatingZone> HeatingZones { get; init; }

    /// <summary>The present scent; null before the first one.</summary>
    public Aroma? Aroma => aroma;

    public static Chair AddTo(Node root, Vector2 place)
    {
        var node = root.Add("Chair", place);
        node.Scale = new(Size);
        Art.Put(node, "chair", order: Behind);
        Art.Put(node, "chair-front", order: Before);
        return node.Add(new Chair
        {
            HeatingZones = [.. Enum.GetValues<ChairZoneType>()
            .Select(zone => MassageChairHeatingZone.AddTo(node, zone))]
        });
    }

    /// <summary>Returns the middle of a zone, from the chair's foot.</summary>
    public static Vector2 PlaceOf(ChairZoneType zone) => Art.Point("chair", zone.ToString().ToLowerInvariant());

    protected override void OnCreate() => sound = Node.Add(new SimplePlaySound(aromaSounds[0]));

    public void SetState(MassageChairActionType action) => Node.Require<ChairStateController>().SetState(action);

    public void SelectHeatingZone(ChairZoneType zone)
    {
        AudioController.PlaySound("massage-heat");
        OnSelectedHeatingZone?.Invoke(HeatingZones.First(one => one.ChairZoneType == zone));
    }

    public void SelectVibroZone(ChairZoneType zone)
    {
        sound.SetAndPlay("massage-" + zone.ToString().ToLowerInvariant());
        OnSelectedMassageZone?.Invoke(zone);
    }

    /// <summary>Releases a scent. If it is the present one, nothing changes.</summary>
    public void SetAromaParticle(Aroma next)
    {
        if (aroma == next) return;
        aroma = next;
        sound.SetAndPlay(Chance.Pick(aromaSounds));
        OnSelectedAroma?.Invoke();
    }

    protected override void OnDisable() => sound.StopSound();
}
