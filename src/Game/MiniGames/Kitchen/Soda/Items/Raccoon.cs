namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>
/// A thirsty raccoon behind the counter, which has brought its own straw. It hops when it is touched, and for joy when the drink is ready.
/// Nothing in the game waits for it. Its node stands at the counter's far edge, which cuts it.
/// </summary>
sealed class Raccoon : Component, IPointerDown, IToy
{
    const float Size = 0.95f, Gravity = 16;

    /// <summary>How high it hops, and how high it leaps as it dives or comes up.</summary>
    const float Hop = 0.42f, Leap = 0.3f, Duck = 0.05f;

    /// <summary>How far it goes down, until no ear is seen any more.</summary>
    const float Depth = 2.3f;

    /// <summary>The angle to which it throws up its arms.</summary>
    const float Cheer = 118;

    /// <summary>The seconds from one pair of hops to the next.</summary>
    const float JoyEvery = 2.4f;

    static readonly StageArt art = CarbonatedDrinksScene.Art;
    static readonly Vector2 besideMachine = StageArt.At(1300, 724), besideDrink = StageArt.At(665, 724);

    readonly List<Sprite> paws = [];
    readonly Node[] arms = new Node[2];
    Node whole = null!, trunk = null!, tail = null!, straw = null!;
    RaccoonFace face = null!;
    Vector2 place = besideMachine;
    float speed, stretch, cheer = 1;
    int hops;
    bool isJoyful;
    double nextJoy, gladUntil;

    /// <summary>The glass at which it looks while nothing else is touched.</summary>
    public Node? Drink { get => face.Drink; set => face.Drink = value; }

    /// <summary>What is carried past it. It ducks, so that nothing lies on its face.</summary>
    public Node? Carried { get; set; }

    bool IsHidden => whole.Y < -Depth / 2;

    bool IsInTheWay => Carried is { IsLive: true } thing
        && Box.Around(thing.WorldPosition, new(2)).Overlaps(Box.Around(place + new Vector2(0, 1), new(1.4f, 2)));

    protected override void OnCreate()
    {
        (Node.Position, Node.Scale) = (place, new(Size));
        whole = Node.Add("Whole", new(0, -Depth / Size));
        whole.Add(new BoxCollider(1.7f, 2) { Offset = new(0, 1) });
        trunk = whole.Add("Trunk");
        tail = art.Put(trunk, "raccoon-tail", art.Point("raccoon-body", "tail"), SodaDepth.Room).Node;
        art.Put(trunk, "raccoon-body", order: SodaDepth.Room);
        face = trunk.Add("Head", art.Point("raccoon-body", "neck")).Add<RaccoonFace>();
        foreach (var (i, shoulder) in art.Points("raccoon-body", "shoulders").Index())
        {
            arms[i] = whole.Add("Arm", shoulder);
            if (i == 1)
            {
                var held = art.Put(arms[i], "raccoon-straw", art.Point("raccoon-arm-1", "paw"), SodaDepth.Room);
                straw = held.Node;
                paws.Add(held);
            }
            paws.Add(art.Put(arms[i], $"raccoon-arm-{i}", order: SodaDepth.Room));
        }
        Run(Live());
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (IsHidden) return;
        hops = 1;
        AudioController.PlayUnlessPlaying("soda/raccoon");
    }

    /// <summary>Lets it dive, and come up again beside the place of the finished drink.</summary>
    public void GoToDrink() => place = besideDrink;

    public void Rejoice()
    {
        isJoyful = true;
        AudioController.PlaySound("soda/raccoon");
    }

    IEnumerator Live()
    {
        yield return Wait.Seconds(0.4f);
        yield return Jump(Leap, 0);
        while (true)
        {
            if (isJoyful && Time.Now >= nextJoy) (hops, nextJoy) = (2, Time.Now + JoyEvery);
            if (place != Node.Position)
            {
                yield return Jump(Leap, -Depth);
                Node.Position = place;
                yield return Jump(Leap, 0);
            }
            else if (IsInTheWay)
            {
                yield return Jump(Duck, -Depth);
                yield return Wait.While(() => IsInTheWay);
                yield return Jump(Leap, 0);
            }
            else if (hops > 0)
            {
                hops--;
                yield return Jump(Hop, 0);
            }
            else yield return Wait.NextFrame;
        }
    }

    /// <summary>Jumps from the present height over a peak to another height, as anything that is thrown up and falls.</summary>
    Tween Jump(float peak, float end)
    {
        var rise = MathF.Sqrt(2 * (peak - whole.Y * Size) / Gravity);
        var seconds = rise + MathF.Sqrt(2 * (peak - end) / Gravity);
        return Tween.Value(0, seconds, seconds, Fly).With(Ease.Linear).BoundTo(Node);

        void Fly(float time)
        {
            whole.Y = (peak - Gravity / 2 * (time - rise) * (time - rise)) / Size;
            speed = time < seconds ? Gravity * (rise - time) : 0;
            // at the peak the paws are in the air: there they pass from the counter's top to behind its edge, or back
            if (time >= rise)
                foreach (var paw in paws) paw.SortingOrder = end < 0 ? SodaDepth.Room : SodaDepth.Paws;
            if (peak == Hop || end < 0) gladUntil = Time.Now + 0.35;
        }
    }

    protected override void OnUpdate()
    {
        var now = (float)Time.Now;
        face.IsGlad = Time.Now < gladUntil;
        stretch = Nearer(stretch, Math.Clamp(MathF.Abs(speed) * 0.03f, 0, 0.08f), 22);
        trunk.Scale = new(1 - stretch * 0.7f, 1 + stretch + 0.01f * MathF.Sin(2.3f * now));
        tail.Rotation = 5 * MathF.Sin(1.7f * now) - 3 * speed;
        cheer = Nearer(cheer, speed > 0 || IsHidden ? 1 : 0, 14);
        (arms[0].Rotation, arms[1].Rotation) = (-Cheer * cheer, Cheer * cheer);
        straw.Rotation = -1.1f * Cheer * cheer;
    }

    /// <summary>Returns a value that has come nearer to its goal, by as much on a slow computer as on a fast one.</summary>
    static float Nearer(float from, float to, float pace) => float.Lerp(to, from, MathF.Exp(-pace * Time.Delta));
}
