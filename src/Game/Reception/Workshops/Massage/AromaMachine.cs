/*
 * Runs a scent machine whose light, glass and steam share the colour of the current aroma. AddTo
 * builds the parts on a piece and hands them to the taker, along with a fixture that shows the
 * light and the steam. OnStart sets the first aroma at once; later an oil reaches Action, which
 * switches the machine on if needed and recolours it through ChangeAromaById. An oil's ID is used
 * as an index into Aromas.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;

namespace Game.Reception.Workshops.Massage;

/// <summary>Fills the air with a scent. An oil that is dropped on it changes the scent and its colour.</summary>
public sealed class AromaMachine : ActivityTaker
{
    const float RecolorSeconds = 0.6f;

    /// <summary>The scents by the number of their oil.</summary>
    public static readonly (string Name, Color Color)[] Aromas =
    [
        ("rose", Color.Hex("#FF7FA6")), ("orange", Color.Hex("#FFB04A")), ("mint", Color.Hex("#5FD3A8")), ("sea", Color.Hex("#5CC4FF")),
        ("lavender", Color.Hex("#A98BF2")),
    ];

    /// <summary>
    /// Copies the steam template with two colours, the scent itself and the same scent 40 percent
    /// closer to white, and leaves the template unchanged for the other scents.
    /// </summary>
    static ParticleEffect Scent(Color color) => steam with { Colors = [color, Color.Lerp(color, Color.White, 0.4f)] };

    static readonly ParticleEffect steam = new("floor4/aroma-steam-1", "floor4/aroma-steam-2", "floor4/aroma-steam-3")
    {
        Rate = 1.8f, Loops = true, StartsFull = true, Life = (2.2f, 3), Speed = (0.5f, 0.75f), Fan = 24, Area = new(0.1f, 0),
        Source = ParticleSource.Ellipse,
        Size = (0.9f, 1.5f), Spin = (-12, 12), SizeOverLife = [0.4f, 1, 1.3f], AlphaOverLife = [0, 0.9f, 0.6f, 0],
    };

    /// <summary>
    /// The index in Aromas of the scent now in the air; Action compares it with the next oil.
    /// </summary>
    int currentAromaId;

    public required Fixture Machine { get; init; }
    /// <summary>
    /// Light first, then glass: Action relies on index 1 being the glass when it places the
    /// sparkles.
    /// </summary>
    public required Sprite[] Colored { get; init; }
    public required Particles Steam { get; init; }

    public static void AddTo(Piece piece)
    {
        var light = piece.Put("floor4/aroma-machine-light", "light", -1);
        light.Add(new HeardNear(Floor4SoundData.Sounds.AromaMachineLoopSound.Name, Floor4SoundData.Sounds.AromaMachineLoopSound.Volume));
        var glass = piece.Put("floor4/aroma-machine-glass", "glass");
        var air = piece.Effect("steam", Scent(Aromas[0].Color), 6);
        piece.Touchable().Add(new AromaMachine
        {
            CabinetType = piece.Cabinet, HitIndexDrop = 3, IsForAvatarUsed = false, activitiesTypes = [ActivityType.ASSENTIAL_OIL],
            activitiesNotReplacable = [],
            Colored = [light.Require<Sprite>(), glass.Require<Sprite>()], Steam = air,
            Machine = piece.Node.Add(new Fixture { Shown = [light], Effects = [air] }),
        });
    }

    /// <summary>
    /// Zero seconds, because the first colour should simply be there, without a fade.
    /// </summary>
    protected override void OnStart() => ChangeAromaById(0, 0);

    public override void Action(Activity target)
    {
        // Toggle would switch a running machine off, hence the check.
        if (!Machine.isActive) Machine.Toggle();
        BreakAction(target);
        // The same oil again still wakes the machine, but brings neither recolouring nor sparkles.
        if (target.ID == currentAromaId) return;
        ChangeAromaById(target.ID, RecolorSeconds);
        Particles.Show(Effects.Sparkles with { Loops = false, Burst = 10, Colors = [Color.White, Aromas[target.ID].Color] },
            Colored[1].Node.WorldPosition, order: Colored[1].SortingOrder + 6);
    }

    /// <summary>
    /// The id must be from 0 to 4, or the lookup in Aromas throws. Light and glass fade over the
    /// given seconds, while the steam gets its new effect immediately.
    /// </summary>
    public void ChangeAromaById(int id, float seconds)
    {
        currentAromaId = id;
        var color = Aromas[id].Color;
        foreach (var part in Colored) part.TintTo(color, seconds);
        Steam.Effect = Scent(color);
    }
}
