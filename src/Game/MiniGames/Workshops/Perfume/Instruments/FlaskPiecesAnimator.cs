namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The ground petals in the flask. They lie at its bottom, and swirl while the child stirs or the flask boils.</summary>
sealed class FlaskPiecesAnimator : Component
{
    const float Speed = 3.2f, SinkTime = 0.7f;

    static readonly StageArt art = PerfumesCreationScene.Art;

    readonly Vector2[] swirl = art.Points("flask-back", "swirl");
    readonly Queue<Vector2> endPoints = new(art.Points("flask-back", "rest"));
    readonly List<(Node Piece, Vector2 Home)> pieces = [];
    readonly HashSet<Node> moving = [];
    readonly List<Color> colours = [];
    bool isAnimateMoving;

    /// <summary>The colour that most pieces have. A mixture of all colours would be grey.</summary>
    public Color Colour => colours.Count == 0 ? Color.White : colours.CountBy(colour => colour).MaxBy(one => one.Value).Key;

    /// <summary>The place where to stir.</summary>
    public Node Middle => field ??= Node.Add("Middle", new(0, 1.7f));

    /// <summary>Returns the way from the flask's mouth to a place at its bottom that no other piece gets.</summary>
    public Vector2[] GetPieceIntoFlaskPath()
    {
        var mouth = art.Point("flask-back", "mouth");
        Vector2[] way = [mouth + new Vector2(0, 0.25f), mouth - new Vector2(0, 1), mouth - new Vector2(0, 2), endPoints.Dequeue()];
        return [.. way.Select(Node.PointToWorld)];
    }

    /// <summary>Takes over a piece, which is drawn inside the flask from then on.</summary>
    public void Hold(Sprite piece)
    {
        piece.Node.SetParent(Node);
        piece.SortingOrder = PerfumeDepth.Inside;
        colours.Add(piece.Tint);
    }

    public void AddPiece(Node piece) => pieces.Add((piece, piece.Position));

    public void StartPiecesMoving()
    {
        isAnimateMoving = true;
        foreach (var (piece, rest) in pieces) Run(() => Swirl(piece, rest));
    }

    /// <summary>Ends the swirl: each piece finishes its move, and sinks.</summary>
    public void StopPiecesMoving() => isAnimateMoving = false;

    /// <summary>
    /// Moves a piece as long as the swirl lasts. Each piece has only one such routine, however often the child begins to stir.
    /// </summary>
    async Task Swirl(Node piece, Vector2 rest)
    {
        if (!moving.Add(piece)) return;
        piece.KillTweens();
        while (isAnimateMoving)
        {
            var to = GetRandomBoilPosLocal();
            piece.TurnBy(Chance.Range(-120, 120f), 0.5f);
            if (!await piece.MoveLocalTo(to, Vector2.Distance(piece.Position, to) / Speed).With(Ease.InOutSine)) break;
        }
        moving.Remove(piece);
        piece.MoveLocalTo(rest, SinkTime).With(Ease.InOutSine);
    }

    /// <summary>Returns a random point of the triangle, all of them equally likely.</summary>
    Vector2 GetRandomBoilPosLocal()
    {
        var (u, v) = (Chance.Value, Chance.Value);
        if (u + v > 1) (u, v) = (1 - u, 1 - v);
        return (1 - u - v) * swirl[0] + u * swirl[1] + v * swirl[2];
    }
}
