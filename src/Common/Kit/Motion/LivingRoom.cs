namespace Common.Kit.Motion;

/// <summary>
/// Shows a mini-game's room, in which things move. The notes of the picture NAME-room say what moves and where: copies of NAME-swings hang
/// and sway, those of NAME-drifts cross the sky or the sea, NAME-glows come and go, NAME-lights do so one after another, NAME-burns are
/// flames, NAME-turns are wheels, NAME-rides drive through the whole room, NAME-nods breathe, and NAME-floats flutter. If the copies look
/// different, their pictures are numbered: NAME-swings-0.
/// </summary>
public static class LivingRoom
{
    /// <summary>How far the lower end of a hanging thing sways. The angle is this value divided by the thing's height in units.</summary>
    const float Sway = 8;

    static readonly Box air = new(new(-1.2f, -0.5f), new(1.2f, 0.5f));

    /// <summary>The seconds in which a wheel turns once.</summary>
    public const float WheelSeconds = 40;

    /// <param name="order">The sorting order of the room. Things that move far away are drawn 10 above it, near ones 20.</param>
    /// <param name="spectator">Makes what keeps the face of each animal whole; null for animals that no view cuts.</param>
    public static Node AddTo(Node stage, StageArt art, string name, int order, Func<Spectator>? spectator = null)
    {
        var picture = name + "-room";
        var room = stage.Add("Room", StageArt.At(0, 0));
        art.Put(room, picture, order: order);
        foreach (var far in Moving("drifts", 10)) far.Node.MoveXTo(far.Node.X + 2.4f, 40).BackAndForth();
        foreach (var (i, light) in Moving("glows", 10).Index()) light.FadeTo(0.35f, 4 - i % 4 * 0.7f).BackAndForth();
        foreach (var (i, light) in Moving("lights", 10).Index()) light.FadeTo(0.1f, 0.6f).After(i % 6 * 0.2f).BackAndForth();
        foreach (var (i, flame) in Moving("burns", 10).Index())
        {
            flame.Node.ScaleTo(new Vector2(0.9f, 1.14f), 0.3f + i % 3 * 0.07f).BackAndForth();
            AnswerTouches(flame.Node);
        }
        foreach (var wheel in Moving("turns", 10)) wheel.Node.TurnBy(360, WheelSeconds).With(Ease.Linear).Loop();
        foreach (var ride in Moving("rides", 20))
        {
            ride.Node.MoveXTo(StageArt.Area.Width - ride.Node.X, 30).With(Ease.Linear).Loop();
            AnswerTouches(ride.Node, 0.3f);
        }
        foreach (var (i, hanging) in Moving("swings", 20).Index()) Swing(hanging, 2.4f + i % 3 * 0.3f);
        foreach (var animal in Moving("nods", 20))
        {
            animal.Node.ScaleTo(new Vector2(1.03f, 0.96f), 0.9f).BackAndForth();
            AnswerTouches(animal.Node, 0.35f);
            if (spectator != null) animal.Node.Add(spectator());
        }
        foreach (var flying in Moving("floats", 20)) flying.Node.Add(new Levitation { Range = air, Turn = (-25, 25) });
        return room;

        IEnumerable<Sprite> Moving(string way, int nearer)
        {
            var places = ArtPoints.Has(art[picture], way) ? art.Points(picture, way) : [];
            var differ = Picture.Exists(art[$"{name}-{way}-0"]);
            foreach (var (i, place) in places.Index())
                yield return art.Put(room, $"{name}-{way}" + (differ ? $"-{i}" : ""), place, order + nearer);
        }
    }

    /// <summary>Lets a hanging thing sway, and wobble when it is touched.</summary>
    /// <param name="seconds">The seconds from one side to the other.</param>
    public static void Swing(Sprite hanging, float seconds)
    {
        var turn = Sway / hanging.Picture!.Size.Y * 100;
        hanging.Node.Rotation = -turn;
        hanging.Node.TurnTo(turn, seconds).BackAndForth();
        AnswerTouches(hanging.Node);
    }

    /// <summary>Lets a thing wobble, or jump, when it is touched.</summary>
    public static void AnswerTouches(Node node, float jumpHeight = 0)
    {
        node.Add(new PolygonCollider());
        FunTouchItem.AddTo(node, jumpHeight);
    }
}
