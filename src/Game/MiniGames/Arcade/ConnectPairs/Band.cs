namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>
/// The rubber band between a toy and the finger, or between twins. It gets thinner the farther it is pulled. Where it would be too long to
/// snap, it tears, and its ends flutter at the toy and at the finger until they are close enough again.
/// </summary>
sealed class Band : Component
{
    const float Thick = 0.3f, Thin = 0.18f, Loose = 1.1f, Recoil = 0.25f;
    const int Pieces = 6;

    static readonly Color[] whole = [Color.Hex("#FFE45C"), Color.Hex("#FF5B9E")], torn = [Color.Hex("#FF5B9E"), Color.Hex("#D9D2F5")];

    readonly Node?[] targets = new Node?[2];
    readonly Vector2[] points = new Vector2[2];
    readonly Node[] pointers = new Node[2];
    readonly Line[] halves = new Line[2];
    Tween? recoil;
    float loose;

    public bool IsTorn { get; private set; }

    public static Band AddTo(Node parent)
    {
        var node = parent.Add("Band");
        node.Active = false;
        var band = new Band();
        for (var i = 0; i < 2; i++)
        {
            band.halves[i] = node.Add("Half").Add(new Line { SortingOrder = 30 });
            band.pointers[i] = ConnectPairScene.Art.Put(node, "band-end", order: 31).Node;
        }
        return node.Add(band);
    }

    public void Activate()
    {
        recoil?.Kill();
        Node.Active = true;
        (IsTorn, loose) = (false, Loose);
        UpdatePositions();
        AudioController.PlaySound("sfx_pull_line");
    }

    public void Disable()
    {
        recoil?.Kill();
        Array.Clear(targets);
        Node.Active = false;
    }

    /// <summary>Lets the band's loose ends spring back, and hides it.</summary>
    public void SpringBack()
    {
        Tear(true);
        recoil = Tween.Value(loose, 0, Recoil, length => loose = length).OnDone(Disable).BoundTo(Node);
    }

    /// <summary>Lets one end of the band follow a toy.</summary>
    public void SetTarget(int end, Node target) => (targets[end], points[end]) = (target, target.WorldPosition);

    public void SetPosition(int end, Vector2 place) => points[end] = place;

    /// <param name="isTorn">Whether the band is torn, because it is too long to snap.</param>
    public void Tear(bool isTorn)
    {
        if (isTorn && !IsTorn) AudioController.PlaySound("pairs-tear");
        IsTorn = isTorn;
    }

    protected override void OnLateUpdate() => UpdatePositions();

    void UpdatePositions()
    {
        for (var i = 0; i < 2; i++)
        {
            if (targets[i] is { IsAlive: true } target) points[i] = target.WorldPosition;
            pointers[i].Position = points[i];
        }
        var width = MathF.Max(Thin, Thick / (1 + 0.3f * Vector2.Distance(points[0], points[1])));
        for (var i = 0; i < 2; i++)
        {
            halves[i].SetPoints(IsTorn ? Flutter(points[i], points[1 - i]) : [points[i], (points[0] + points[1]) / 2]);
            (halves[i].Width, halves[i].Colors) = (width, IsTorn ? torn : whole);
        }
    }

    IEnumerable<Vector2> Flutter(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var ahead = way / MathF.Max(way.Length(), 0.01f);
        var length = MathF.Min(loose, way.Length() / 2 - 0.2f);
        for (var i = 0; i <= Pieces; i++)
        {
            var share = i / (float)Pieces;
            var wave = 0.16f * MathF.Sin((float)(Time.Now % 60) * 22 + 5 * share);
            yield return from + share * (ahead * length + new Vector2(-ahead.Y, ahead.X) * wave - new Vector2(0, 0.3f * share * length));
        }
    }
}
