using Game.MiniGames.Salon.Nails.Hand;
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>
/// A hummingbird that takes the painted nails for blossoms. It flies in over the towel, sits down on the back of the hand, and hops for joy.
/// Its way lies below the fingers, so that it never covers a nail.
/// </summary>
sealed class Hummingbird : Component
{
    const float FlightSeconds = 1, WingUp = 62, WingDown = -28, WingFolded = -24;

    /// <summary>At how many hops it sings. Then it hops in silence, since some look at their nails for minutes.</summary>
    const int Songs = 4;

    /// <summary>Where it sits, from the wrist.</summary>
    static readonly Vector2 seat = new(0.5f, 4.7f);

    /// <summary>Its way from the flowers beside the towel, from the wrist.</summary>
    static readonly Vector2[] way = [new(9, 3.4f), new(4, 4.9f), new(0.8f, 5.9f), seat];

    Node bird = null!;
    Sprite shadow = null!, eye = null!, near = null!, far = null!;

    public static void FlyTo(HandAndNailController hand) => hand.Node.Add("Hummingbird").Add<Hummingbird>();

    protected override void OnCreate()
    {
        const float size = 2;
        shadow = Art.Put(Node, "bird-shadow", seat, 10);
        shadow.Tint = Color.White.WithAlpha(0);
        bird = Node.Add("Bird", new(18, 2.4f));
        var shoulder = Art.Point("bird", "shoulder");
        far = Art.Put(bird, "bird-wing", shoulder + new Vector2(-0.16f, 0.04f), 11);
        Art.Put(bird, "bird", order: 12);
        eye = Art.Put(bird, "bird-eye", Art.Point("bird", "eye"), 13);
        near = Art.Put(bird, "bird-wing", shoulder, 14);
        shadow.Node.Scale = bird.Scale = new(size);
    }

    protected override void OnStart() => Run(Visit());

    IEnumerator Visit()
    {
        AudioController.PlaySound("nails-bird-flies");
        foreach (var wing in (Sprite[])[near, far]) wing.Node.TurnTo(WingDown, 0.05f).From(WingUp).BackAndForth();
        shadow.FadeTo(1, 0.3f).After(FlightSeconds - 0.3f);
        yield return bird.MoveAlong([.. way.Select(Node.PointToWorld)], FlightSeconds).With(Ease.OutSine);
        near.Node.KillTweens();
        near.Node.TurnTo(WingFolded, 0.15f);
        far.Enabled = false;
        eye.Picture = Picture.Load(Art["bird-glad"]);
        for (var hops = 0; ; hops++)
        {
            if (hops < Songs) AudioController.PlaySound("nails-bird-sings");
            yield return bird.JumpTo(seat, 0.6f, 2, 0.6f);
            yield return Wait.Seconds(Chance.Range(0.4f, 0.9f));
        }
    }
}
