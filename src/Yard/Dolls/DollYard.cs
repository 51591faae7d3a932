/*
 * Build fills the hall with one doll for each place, adds a face button for each doll and a column
 * of buttons for actions. The field chosen links them: a tap on a doll raises Tapped, Choose moves
 * the shine and stores the doll, and each action reads the field when it is pressed. Equipment,
 * props and movements then go through that doll's Look, Props and Moves.
 */
namespace Yard.Dolls;

/// <summary>
/// A hall full of dolls. They can be tapped, dragged and dressed. The chosen doll shines; its face is shown below, and the buttons at the
/// right are for it.
/// </summary>
public sealed class DollYard : Scene
{
    /// <summary>
    /// The number of dolls follows from this list. The first five stand in the back row, the last
    /// four in front, lower and between them.
    /// </summary>
    static readonly Vector2[] places =
        [new(-6.2f, -1.7f), new(-3.7f, -1.6f), new(-1.2f, -1.7f), new(1.3f, -1.6f), new(3.8f, -1.7f), new(-4.9f, -3.1f), new(-2.4f, -3.2f),
            new(0.1f, -3.1f), new(2.6f, -3.2f)];

    /// <summary>
    /// Use picks the animations that suit the thing. It is a function because the sets belong to
    /// the doll chosen at that moment. Two things ignore the doll and name their animation
    /// directly.
    /// </summary>
    static readonly (ActivityType Thing, Func<PersonageAnimations, string[]> Use)[] things =
    [
        (ActivityType.BOTTLE, all => all.drinkStandRtHandAnimations), (ActivityType.DRINK_GLASS, all => all.drinkDrinksStandAnimations),
        (ActivityType.DECANTER, all => all.drinkFromDecanterStayAnimations), (ActivityType.EATING_ICE_CREAM, all => all.cakeEatingStand),
        (ActivityType.COOKIE, all => all.cakeEatingStand), (ActivityType.FAN, all => all.fanStandAnimations),
        (ActivityType.MAGAZINE, all => all.magazineStandAnimations), (ActivityType.REMOTE_TV, all => all.remoteTVStandAnimations),
        (ActivityType.BUBBLE_GUN, _ => ["bubbles"]), (ActivityType.DUMBBELL, all => all.dumbbellAnimations),
        (ActivityType.PERFUME_FLASK, _ => ["perfume"]),
    ];

    readonly List<YardDoll> dolls = [];
    YardDoll chosen = null!;
    /// <summary>
    /// Counts uses over all dolls together, so choosing another doll continues the round and does
    /// not restart it.
    /// </summary>
    int lastThing;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE9E2") });
        AddHall();
        for (var i = 0; i < places.Length; i++)
        {
            // The nine places give the looks 1, 4, 7 and so on up to 25.
            var id = i * 3 + 1;
            dolls.Add(Root.Add($"Doll {id}", places[i]).Add(new YardDoll { FirstLook = ReadyDolls.Look(id) }));
            dolls[i].Tapped += Choose;
        }
        var canvas = Root.AddCanvas().Node;
        // Centres nine faces 150 apart, then moves them 80 to the left: x runs from -680 to 520.
        for (var i = 0; i < dolls.Count; i++) AddFace(canvas, dolls[i], new((i - (dolls.Count - 1) / 2f) * 150 - 80, 95));
        AddButtons(canvas);
        // Set directly, because Choose would first switch off the shine of a doll that is still
        // null. It must be set before a button can be used.
        chosen = dolls[^2];
    }

    void AddHall()
    {
        Root.AddRoom();
        foreach (var x in new[] { -4.8f, 0, 4.8f }) Root.Add("Window", new(x, 2.45f)).Add(new Sprite("room/window", -8));
    }

    void AddFace(Node canvas, YardDoll doll, Vector2 position)
    {
        var face = canvas.AddAvatar(doll.FirstLook, position, 132, At.Bottom);
        // A click on the face takes the same way as a tap on the doll. No event is passed, so the
        // doll's handler must do without one.
        face.Node.Add(new Button()).Clicked += () => doll.OnPointerClick(null!);
    }

    void AddButtons(Node canvas)
    {
        (string Symbol, Action Do)[] buttons =
        [
            ("icons/hair-pick", () => PutOnAny(ItemType.Hair)),
            ("icons/dress", () => PutOnAny(ItemType.Dress)),
            ("icons/sunglasses", () => PutOnAny(ItemType.Glasses)),
            ("icons/cup-with-straw", UseNextThing),
            ("icons/musical-notes", () => chosen.Moves.FunAnimation(Chance.Range(Feeling.FirstDance, Feeling.FirstDance + 3), loop: true)),
            ("icons/grinning-face-with-smiling-eyes", Talk),
            ("ui/symbols/restart", () => chosen.Look.Front(!chosen.Look.IsFront)),
        ];
        for (var i = 0; i < buttons.Length; i++)
            canvas.AddButton("ui/buttons/round-neutral", buttons[i].Symbol, position: new(-100, -110 - i * 140), size: new(132, 141),
                at: At.TopRight, clicked: buttons[i].Do);
    }

    void Choose(YardDoll doll)
    {
        // Off comes before on, so tapping the chosen doll again leaves it shining.
        chosen.Shine.Show(false);
        chosen = doll;
        doll.Shine.Show(true);
    }

    /// <summary>
    /// The names come from the doll's own skeleton data, so only items that it really has can be
    /// drawn.
    /// </summary>
    void PutOnAny(ItemType type) => chosen.Look.Equip(Chance.Pick(SkinNames.All(chosen.Look.Doll.Data, type)), type);

    void UseNextThing()
    {
        // The remainder wraps the counter: after number 10, the last of eleven, 11 gives 0 again.
        var (thing, use) = things[lastThing++ % things.Length];
        // The doll is turned from the front first, then given the thing, then the movement that
        // uses it.
        chosen.Look.Front(false);
        chosen.Props.SetProps(thing, Chance.Range(0, 3));
        if (thing == ActivityType.PERFUME_FLASK) chosen.Props.RecolorTakerSlot(thing, Color.Hex("#C9A8FF"));
        chosen.Moves.SetPropsAnimation(use(chosen.Moves.Animations));
    }

    /// <summary>Starts a chat with the nearest doll.</summary>
    void Talk()
    {
        // Ends a running chat, so there is only one at a time.
        Root.Find("Talk")?.Destroy();
        // The chosen doll is left out, as its distance of 0 would always win. With nine dolls
        // there is always another, so the result is not null.
        var other = dolls.Where(doll => doll != chosen).MinBy(doll => Vector2.Distance(doll.Node.Position, chosen.Node.Position))!;
        foreach (var doll in new[] { chosen, other }) doll.Moves.SetPropsAnimation(["talk"]);
        Root.Add("Talk").Add(new EmojiDialogue
        {
            DialogueData = EmojiDialogueData.LoadAny(),
            DialogueOpponents = [new(0, chosen.Cloud), new(1, other.Cloud)]
        });
    }
}
