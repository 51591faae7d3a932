namespace Common.Kit.Kitchen;

/// <summary>
/// Takes a liquid and pieces, blends them into one colour, and pours: its jug comes off the base, can be carried like any item, and tips.
/// Its node is the middle of the jug; the base stands <see cref="Foot"/> below it.
/// </summary>
public sealed class KitchenBlender : Component
{
    public const float Foot = 3.5f;

    /// <summary>The sorting order of things in the jug.</summary>
    public const int Pieces = 4;

    const int Base = 0, Back = 2, Water = 3, Veil = 5, Front = 7, Lid = 8;
    const float PartSeconds = 0.5f, LidDrop = 0.5f, JugLift = 0.5f, KnobTurn = -90, PieceSeconds = 0.5f;

    static readonly StageArt art = KitchenEffects.Art;

    /// <summary>How much further the touch areas reach at the right, because a jug is taken by its handle.</summary>
    const float Handle = 0.7f;

    readonly List<Node> pieces = [];
    Node jug = null!, lid = null!, stand = null!, knob = null!;
    Node? lidShadow;
    Sprite shadow = null!;
    Particles mixing = null!;
    PlayingSound? working;

    /// <summary>The node of the jug, the parent of things that move with it. The jug's bottom is at 0, 0.</summary>
    public Node Jug => jug;

    /// <summary>The sound while the blender works.</summary>
    public string Sound { get; set; } = "kitchen-blender";

    /// <summary>The base on which the jug stands.</summary>
    public Sprite Stand { get; private set; } = null!;

    /// <summary>The liquid in the jug. Set its level and tint, or pour into it.</summary>
    public Liquid Liquid { get; private set; } = null!;

    /// <summary>The spout at the jug's beak.</summary>
    public Spout Spout { get; private set; } = null!;

    /// <summary>The lid on the table, which can be taken like any other thing; null if it was never laid there.</summary>
    public DragNDrop2D? LooseLid { get; private set; }

    /// <summary>Reports taps anywhere on the blender, while the jug stands on its base. The node is the knob.</summary>
    public PointerEventsObserver Button { get; private set; } = null!;

    /// <summary>The progress of blending, from 0 to 1.</summary>
    public ReactiveProperty<float> Percent { get; } = new(0);

    /// <summary>The way from the node to the jug's beak: for <see cref="Recipes.Ingredient.Mouth"/>.</summary>
    public static Vector2 Mouth => jugPlace + art.Point("blender-jug-front", "spout");

    /// <summary>The jug's opening, in the world.</summary>
    public Vector2 Top => jug.PointToWorld(art.Point("blender-jug-front", "lid"));

    static readonly Vector2 jugPlace = new(0, -1.74f);

    public static KitchenBlender AddTo(Node parent, Vector2 foot, int order)
    {
        var node = parent.Add("Blender", foot + new Vector2(0, Foot));
        node.Add(new SortingGroup { SortingOrder = order });
        node.Add(new BoxCollider(3 + Handle, 3.7f) { Offset = new(Handle / 2, 0) });
        return node.Add<KitchenBlender>();
    }

    protected override void OnPlaced()
    {
        if (stand != null) return;
        shadow = art.Put(Node, "blender-jug-shadow", jugPlace, Base);
        shadow.Tint = Color.Clear;
        stand = Node.Add("Stand", new(0, -Foot));
        Stand = art.Put(stand, "blender-base", order: Base);
        knob = art.Put(stand, "blender-knob", art.Point("blender-base", "knob"), Base + 1).Node;
        var button = stand.Add("Button", art.Point("blender-base", "knob"));
        button.Add(new BoxCollider(3.4f + Handle, 5.6f) { Offset = new(Handle / 2, 2) });
        Button = button.Add<PointerEventsObserver>();
        jug = Node.Add("Jug", jugPlace);
        art.Put(jug, "blender-jug-back", order: Back);
        Liquid = Liquid.AddTo(jug, art, "blender-jug-back", Water, Veil - Water);
        art.Put(jug, "blender-jug-front", order: Front);
        mixing = jug.Add("Mixing", new(0, 1.3f)).Add(new Particles(KitchenEffects.Whirl, Veil) { StartsByItself = false });
        Spout = jug.Add("Spout", art.Point("blender-jug-front", "spout")).Add(new Spout { Content = Liquid, Width = 0.26f });
        lid = art.Put(jug, "blender-lid", art.Point("blender-jug-front", "lid"), Lid).Node;
        lid.Active = false;
    }

    /// <summary>Lets a piece fall into the jug, where it floats until it is blended.</summary>
    /// <param name="place">Where the piece comes to rest: x from -1 to 1 across, y from 0 at the bottom to 1 at the surface.</param>
    /// <param name="from">Where in the jug a piece was let go, and its scale there; null for one that comes from above.</param>
    public async Task Add(string picture, float scale, Vector2 place, (Vector2 Place, float Scale)? from = null)
    {
        var start = from ?? (new(place.X * 0.6f, 4.6f + Chance.Range(0, 0.4f)), scale);
        var piece = FloatingPiece.AddTo(jug, picture, start.Place, start.Scale, Pieces);
        piece.Node.ScaleTo(scale, PieceSeconds);
        piece.Node.TurnTo(Chance.Range(-40f, 40), PieceSeconds);
        pieces.Add(piece.Node);
        AudioController.PlaySound("pop-1");
        await piece.Fall(Liquid, PieceSeconds,
            jug.PointToWorld(new(place.X * 0.75f, 0.55f + place.Y * 2.6f * MathF.Max(0.3f, Liquid.Level))));
    }

    /// <summary>Takes a piece that moves by itself. It is blended like all others.</summary>
    public void Take(Node piece)
    {
        piece.SetParent(jug);
        pieces.Add(piece);
    }

    public void TakeOutPieces()
    {
        foreach (var piece in pieces) piece.Destroy();
        pieces.Clear();
    }

    /// <summary>Lays the lid on the table, until <see cref="PutLidOn"/>.</summary>
    /// <param name="aside">The distance from the middle of the base.</param>
    public void LayLidAside(float aside)
    {
        var place = new Vector2(aside, -art.Point("blender-base", "jug").Y + 0.1f);
        (lid.Active, lid.Position) = (true, place);
        lidShadow = art.Put(jug, "blender-jug-shadow", place + new Vector2(0, 0.14f), Base).Node;
        lidShadow.Scale = new(1.3f, 1);
        lid.Add<BoxCollider>();
        LooseLid = lid.Add(new DragNDrop2D { KeepsGrip = true });
        LooseLid.EnableDrag(false);
    }

    public async Task PutLidOn()
    {
        if (lid.Active)
        {
            AudioController.PlaySound("pick-up");
            lidShadow?.ScaleTo(0, PartSeconds).With(Ease.OutSine);
            await lid.ScaleTo(0, PartSeconds).With(Ease.OutSine);
        }
        lidShadow?.Active = false;
        (lid.Active, lid.Scale) = (true, Vector2.One);
        var place = art.Point("blender-jug-front", "lid");
        lid.Position = place + new Vector2(0, LidDrop);
        AudioController.PlaySound("kitchen-lid");
        await lid.MoveLocalTo(place, PartSeconds).With(Ease.OutBounce);
    }

    /// <summary>Turns the knob, lets everything in the jug whirl, and blends it into one colour.</summary>
    public async Task Blend(Color into, float seconds = 3)
    {
        var whole = PartSeconds + seconds;
        Tween.Value(0, 1, whole, share => Percent.Value = share).With(Ease.Linear).BoundTo(Node);
        AudioController.PlaySound("kitchen-knob");
        await knob.TurnBy(KnobTurn, PartSeconds).With(Ease.InOutSine);
        working = AudioLauncher.PlaySound(new(Sound, IsLooped: true));
        (mixing.Tint, Spout.Color) = (Color.Lerp(into, Color.White, 0.5f), into);
        mixing.Play();
        Liquid.TintTo(into, seconds).With(Ease.InOutSine);
        foreach (var piece in pieces) Grind(piece, seconds);
        await Node.SwayAlong(seconds, Tremble);
        working.Stop(0.25f);
        mixing.Stop();
        TakeOutPieces();
        await knob.TurnBy(-KnobTurn, 0.3f);
    }

    protected override void OnDisable() => working?.Stop();

    static void Grind(Node piece, float seconds)
    {
        piece.KillTweens();
        var (middle, phase, pace) = (piece.Position, Chance.Range(0f, 6.28f), Chance.Range(5f, 8));
        piece.TurnBy(Chance.Range(700f, 1300) * (Chance.Coin ? 1 : -1), seconds).With(Ease.Linear);
        piece.ScaleTo(0, seconds * Chance.Range(0.6f, 0.95f)).With(Ease.InOutSine);
        Tween.Value(0, seconds, seconds, time => piece.Position = middle * new Vector2(MathF.Max(0, 1 - 2 * time), 1)
            + new Vector2(0.75f * MathF.Min(1, time * 2) * MathF.Sin(phase + pace * time),
                0.25f * MathF.Cos(phase + 1.7f * pace * time) * MathF.Min(1, time * 2))).With(Ease.Linear).BoundTo(piece);
    }

    Sway Tremble(float share)
    {
        Liquid.Ripple(0.5f + 0.5f * MathF.Sin(share * 41), 0.5f * MathF.Sin(share * 67));
        return new(new Vector2(0.02f * MathF.Sin(share * 230), 0.012f * MathF.Cos(share * 290)), 0.4f * MathF.Sin(share * 170), default);
    }

    /// <summary>Opens the jug again, to add more.</summary>
    public async Task TakeLidOff()
    {
        await lid.ScaleTo(0, PartSeconds).With(Ease.OutSine);
        lid.Active = false;
        AudioController.PlaySound("kitchen-lid");
    }

    /// <summary>Takes off the lid, lifts the jug, and lets the base leave.</summary>
    public async Task TakeJugOff()
    {
        await TakeLidOff();
        stand.ScaleTo(0, PartSeconds).With(Ease.InOutSine);
        await jug.MoveYTo(jugPlace.Y + JugLift, PartSeconds).With(Ease.InSine);
        stand.Active = false;
        jug.Position = jugPlace;
        Node.Position += new Vector2(0, JugLift);
        shadow.FadeTo(1, 0.3f);
    }

    /// <summary>Makes the jug without its base an ingredient, which is carried and emptied like a pack.</summary>
    /// <param name="show">The place of the jug's middle while it waits for the child.</param>
    public Ingredient MakeIngredient(Vector2 show, float pourAngle, Vector2 pourOffset = default)
    {
        DragToZone.AddTo(Node).DragNDrop.KeepsGrip = true;
        Node.Add(new DraggableShadow(shadow));
        return Node.Add(new Ingredient
        {
            ShowPosition = show, HidePosition = show, Mouth = Mouth, PourAngle = pourAngle, PourOffset = pourOffset, IsLight = true,
            Grip = new(0, 1),
        });
    }
}
