namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>The pumpkin, which becomes a lantern. Its node is at its foot.</summary>
sealed class Pumpkin : Component
{
    /// <summary>The numbers of things to choose from.</summary>
    public const int Forms = 5, Faces = 10, Candles = 6;

    const float CandleSize = 1.15f, PopSeconds = 0.5f;

    /// <summary>The candle's size inside, so small that even a narrow mouth shows which one was chosen.</summary>
    const float SizeInside = 0.65f;

    /// <summary>The height of the mouth that is left for the flame at most, in units, and the share that shows the candle at least.</summary>
    const float ForFlame = 0.7f, ForCandle = 0.55f;

    public static readonly IReadOnlyList<Color> Colors =
        [.. new[] { "#FF9A3C", "#FFF0D2", "#A9D86E", "#FF9CC4", "#B79CF6", "#7FD3EA" }.Select(Color.Hex)];

    static readonly Color night = Color.Hex("#150B45");

    static readonly StageArt art = PumpkinScene.Art;

    readonly List<Sprite> skin = [];
    Node body = null!, hollow = null!, lid = null!, face = null!;
    Sprite cutLine = null!, faceLine = null!, candle = null!;
    Bat? bat;

    public int ID { get; private set; }
    public int ColorId { get; private set; }
    public int FaceId { get; private set; } = -1;
    public int CandleId { get; private set; } = -1;

    /// <summary>Whether the candle burns, and the lid is on again.</summary>
    public bool IsLit { get; private set; }

    /// <summary>Called while the child pulls the candle from above down into the pumpkin.</summary>
    public Action? CandlePulledIn { get; set; }

    string Name => $"pumpkin-{ID}";

    /// <summary>The number of openings of the chosen face.</summary>
    int Pieces => (int)art.Number($"face-{FaceId}-hole", "pieces");

    /// <summary>The area of the lantern in the world, with some space around it.</summary>
    public Box Area => new(Node.WorldPosition - new Vector2(4.6f, 0.8f), Node.WorldPosition + new Vector2(4.6f, 7.2f));

    /// <summary>The lid's place in the world.</summary>
    public Vector2 Lid => lid.WorldPosition;

    Vector2 Opening => art.Point(Name + "-body", "opening");

    /// <summary>Puts the plain pumpkin on the table.</summary>
    public async Task Init(int form)
    {
        ID = form;
        body = await Node.AddPart(Name, Build);
        AudioController.PlaySound("pumpkin-lands");
        await body.MoveLocalTo(default, 0.45f).From(new Vector2(0, 7)).With(Ease.InQuad);
        body.PunchScale(new Vector2(0.08f, -0.1f), 0.6f, 3);
        Particles.Show(Effects.Puff, Node.WorldPosition);
    }

    void Build(Node part)
    {
        art.Put(part, Name + "-shadow", order: PumpkinDepth.Shadow);
        hollow = art.Put(part, Name + "-hollow", order: PumpkinDepth.Hollow).Node;
        hollow.Active = false;
        skin.Add(art.Put(part, Name + "-body", order: PumpkinDepth.Body));
        art.Put(part, Name + "-shine", order: PumpkinDepth.Shine);
        cutLine = art.Put(part, Name + "-cut", order: PumpkinDepth.Face);
        cutLine.Tint = Color.Clear;
        face = part.Add("Face", art.Point(Name + "-body", "face"));
        face.Scale = new(art.Number(Name + "-body", "fits"));
        lid = part.Add("Lid", Opening);
        skin.Add(art.Put(lid, Name + "-lid", -Opening, PumpkinDepth.Lid));
        art.Put(lid, Name + "-stem", -Opening, PumpkinDepth.Stem);
        foreach (var side in skin) side.Tint = Colors[ColorId];
    }

    public void SetColor(int color)
    {
        if (color != ColorId) AudioController.PlaySound("pumpkin-colour");
        ColorId = color;
        foreach (var part in skin) part.TintTo(Colors[color], 0.25f);
        body?.PunchScale(0.03f, 0.4f, 3);
    }

    /// <summary>Draws a face on the pumpkin, or holds a candle above it.</summary>
    public void SetItem(Items item, int id)
    {
        if (item == Items.Face) DrawFace(id);
        else HoldCandle(id);
    }

    void DrawFace(int id)
    {
        FaceId = id;
        foreach (var picture in (string[])["hole", "mask", "lit", .. Enumerable.Range(0, Pieces).Select(piece => $"piece-{piece}")])
            Picture.Load(art[$"face-{id}-{picture}"]); // loaded ahead, because they are needed soon
        faceLine?.Node.Destroy();
        faceLine = art.Put(face, $"face-{id}-line", order: PumpkinDepth.Face);
        faceLine.FadeTo(1, 0.2f).From(0);
        faceLine.Node.PunchScale(0.08f, 0.4f, 3);
        cutLine.FadeTo(1, 0.3f);
        AudioController.PlaySound("pumpkin-chalk");
    }

    void HoldCandle(int id)
    {
        CandleId = id;
        candle?.Node.Destroy();
        candle = art.Put(body, $"candle-{id}", Opening + new Vector2(0, 0.55f), PumpkinDepth.Candle);
        candle.Node.ScaleTo(CandleSize, 0.35f).From(new Vector2(0.4f)).With(Ease.OutBack);
        candle.Node.Add(new Levitation { Range = new(new(-0.05f, -0.08f), new(0.05f, 0.08f)) });
        candle.Node.Add(new BoxCollider(1.6f, 2) { Offset = new(0, 0.85f), IsTrigger = true });
        candle.Node.Add(new TweenEffectObject(new Jelly()) { PlayOnClick = true });
        candle.Node.Add<DragEventObserver>().OnDragEvent += (kind, e) =>
        {
            if (kind == DragEvent.Drag && body.FromWorld(e.PlaceFor(body)).Y < Opening.Y) CandlePulledIn?.Invoke();
        };
        AudioController.PlaySound("pop-2");
    }

    /// <summary>Lets a wand cut out the face, piece by piece, and then a bat take off the lid.</summary>
    public async Task CutOpen()
    {
        AudioController.PlaySound("sfx_help_mode");
        var pieces = AddPieces();
        art.Put(face, $"face-{FaceId}-hole", order: PumpkinDepth.Face);
        var wand = Node.Scene!.Root.Add("Wand").Add(new Wand());
        foreach (var (piece, outline) in pieces)
        {
            await wand.Follow(outline);
            Pop(piece);
        }
        faceLine.Node.Destroy();
        float[] acrossLid = [-2.2f, -1.1f, 0, 1.1f, 2.2f];
        await wand.Follow([.. acrossLid.Select(x => body.PointToWorld(Opening + new Vector2(x, x * x * 0.05f)))]);
        wand.Leave();
        cutLine.FadeTo(0, 0.2f);
        hollow.Active = true;
        bat = Node.Scene.Root.Add("Bat").Add(new Bat());
        await bat.Take(lid, art.Point(Name + "-stem", "grip") - Opening);
    }

    List<(Sprite Piece, Vector2[] Outline)> AddPieces()
    {
        var all = new List<(Sprite, Vector2[])>();
        for (var i = 0; i < Pieces; i++)
        {
            var name = $"face-{FaceId}-piece-{i}";
            var home = new Vector2(art.Number(name, "x"), -art.Number(name, "y")) / 100;
            var piece = art.Put(face, name, home, PumpkinDepth.Piece);
            piece.Tint = Colors[ColorId];
            all.Add((piece, [.. art.Points(name, "outline").Select(piece.Node.PointToWorld)]));
        }
        return all;
    }

    /// <summary>Lets a piece of the shell jump out and fall onto the table.</summary>
    void Pop(Sprite piece)
    {
        AudioController.PlaySound("pumpkin-pop");
        Particles.Show(Effects.Crumbs with { Colors = [Colors[ColorId], Color.Hex("#FFD98C")] }, piece.Node.WorldPosition);
        piece.SortingOrder = PumpkinDepth.Wand - 1;
        piece.Node.TurnBy(Chance.Range(-200f, 200), PopSeconds * 1.4f);
        piece.Node.ScaleTo(1.25f, PopSeconds * 0.4f).With(Ease.OutQuad);
        piece.Node.JumpTo(piece.Node.Position + new Vector2(Chance.Range(-1.5f, 1.5f), -3.6f), 1.2f, 1, PopSeconds * 1.4f);
        piece.FadeTo(0, PopSeconds * 0.5f).After(PopSeconds).OnDone(piece.Node.Destroy);
    }

    /// <summary>Puts in the candle and lights it, lets the face shine into the dark, and puts the lid back.</summary>
    public async Task Light()
    {
        var flame = candle.Node;
        flame.Get<Levitation>()?.Destroy();
        flame.KillTweens();
        (flame.Rotation, flame.Scale) = (0, new(CandleSize));
        var sky = new Line(new(-13, 0), new(13, 0)) { Width = 11, Colors = [night], SortingOrder = PumpkinDepth.Night };
        Node.Scene!.Root.Add("Nightfall").Add(sky).FadeTo(0.62f, 1).From(0);
        var dark = art.Put(Node.Scene.Root, "night", face.WorldPosition, PumpkinDepth.Dark);
        dark.Node.Scale = new(1.5f);
        dark.FadeTo(1, 1).From(0);
        dark.Node.MoveXTo(0, 1).With(Ease.InOutSine);
        await flame.MoveLocalTo(new(0, 0.3f), 0.5f).With(Ease.Linear);
        candle.Mask = art.Cut(face, $"face-{FaceId}-mask");
        candle.SortingOrder = PumpkinDepth.LitCandle;
        var mask = $"face-{FaceId}-mask";
        var opening = art.Number(mask, "opening") / 100;
        var seen = MathF.Max(opening * ForCandle, opening - ForFlame);
        flame.Scale = new(SizeInside);
        flame.Position = body.FromWorld(face.PointToWorld(art.Point(mask, "mouth") + new Vector2(0, seen))) - SizeInside
            * art.Point($"candle-{CandleId}", "wick");
        var room = (opening - seen) * face.Scale.Y / SizeInside;
        body.Add(new CandleLight { Face = face, FaceId = FaceId, Candle = candle, Room = room });
        AudioController.PlaySound("sfx_sticking_sticker");
        AudioController.PlaySound("pumpkin-light");
        await bat!.Bring();
        hollow.Active = false;
        body.PunchScale(new Vector2(0.04f, -0.05f), 0.5f, 3);
        IsLit = true;
    }
}
