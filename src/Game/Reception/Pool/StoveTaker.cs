/*
 * Runs the stove: an endless fire, a pulsing glow and a standing haze, with a burst of steam on
 * demand. AddTo builds the pictures and wires two ways to that burst: a touch calls Steam
 * directly, while a spoon brought by a doll goes through Action and Pour. Both also drive the hand
 * of the thermometer.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Halls;

namespace Game.Reception.Pool;

/// <summary>The stove of the sauna: its fire flickers, and water on its stones turns into a cloud.</summary>
sealed class StoveTaker : ActivityTaker
{
    const float Pouring = 1.2f, Hot = 70;

    static readonly ParticleEffect haze = Effects.Steam with
    {
        Pictures = ["floor3/steam-1", "floor3/steam-3"],
        Rate = 0.8f,
        Size = (0.4f, 0.6f),
        Life = (2.2f, 3),
        Speed = (0.25f, 0.5f),
        Rotation = 0,
        Spin = 0,
    };
    /// <summary>
    /// Copies the haze and turns it into a single burst, so it has to stay below that field: static
    /// fields are set in the order of the text.
    /// </summary>
    static readonly ParticleEffect cloud = haze with
    {
        Pictures = ["floor3/steam-1", "floor3/steam-2", "floor3/steam-3"],
        Rate = 5,
        Seconds = 1.6f,
        Loops = false,
        StartsFull = false,
        Size = (0.7f, 1.3f),
        Area = new(1.6f, 0.2f),
        Speed = (0.6f, 1.3f),
        AlphaOverLife = [0, 0.9f, 0.6f, 0],
    };

    public required Sprite[] Fire { get; init; }
    public required Sprite Glow { get; init; }

    /// <summary>The thermometer, which shows how hot the stove is.</summary>
    public required Node Thermometer { get; init; }

    public static void AddTo(Piece piece, Node thermometer)
    {
        // Makes a new node at each call, one for the haze and one where the spoon is held.
        Node Stones(string name) => piece.Node.Add(name, piece.Point("steam"));
        Sprite[] fire = [.. Enumerable.Range(1, 3).Select(i => piece.Put($"floor3/sauna-bake-fire-{i}", "fire", 2).Require<Sprite>())];
        var glow = piece.Put("floor3/sauna-bake-heat", "stones").Require<Sprite>();
        Stones("Haze").Add(new Particles(haze, piece.Sprite.SortingOrder + 3));
        var stove = piece.Touchable(new(2.8f, 5), new(0, 2.5f)).Add(new StoveTaker
        {
            TakerType = TakerType.NONE, IsForAvatarUsed = false, CabinetType = piece.Cabinet, HitIndexDrop = 1,
            activitiesTypes = [ActivityType.SAUNA_SPOON], activitiesNotReplacable = [], InActivityPosition = Stones("Spoon"),
            Fire = fire, Glow = glow, Thermometer = thermometer,
        });
        // Steam plays no sound of its own, so Pour has to play it.
        Furnishings.Answer(piece, "steam").Switched += _ => stove.Steam();
    }

    protected override void OnEnable()
    {
        // The initializer in AddTo has set the sprites before the component is added, so they are
        // ready here.
        Run(Burn());
        Glow.FadeTo(0.55f, 0.8f).From(1).BackAndForth();
    }

    IEnumerator Burn()
    {
        for (var turn = 0; ; turn++)
        {
            // Shows one picture at a time: with three, turn 4 shows Fire[1].
            for (var i = 0; i < Fire.Length; i++) Fire[i].Enabled = i == turn % Fire.Length;
            yield return Wait.Seconds(Chance.Range(0.09f, 0.16f));
        }
    }

    /// <summary>A doll pours the water of its spoon on the stones.</summary>
    public override void Action(Activity target) => Run(Pour((ItemActivity)target));

    /// <summary>
    /// Tips the spoon, steams after 0.3 seconds and lets go of the spoon 1.2 seconds later, so that
    /// it stays tipped while the cloud rises.
    /// </summary>
    IEnumerator Pour(ItemActivity spoon)
    {
        spoon.Node.TurnTo(40, 0.3f).From(-57); // it came turned as a doll holds it
        yield return Wait.Seconds(0.3f);
        AudioController.PlaySound("steam");
        Steam();
        yield return Wait.Seconds(Pouring);
        BreakAction(spoon);
    }

    public void Steam()
    {
        // Sorted as if it stood 2 units further down, so that it covers the stove.
        Particles.Show(cloud, InActivityPosition!.WorldPosition, order: FloorDepth.At(Node.WorldPosition.Y - 2));
        // A second burst may come during the 6 seconds of cooling; without this, the old turn
        // would pull against the new one.
        Thermometer.KillTweens();
        Thermometer.TurnTo(-Hot, 0.8f).OnDone(() => Thermometer.TurnTo(0, 6).With(Ease.InOutSine));
    }
}
