/*
 * Animates a ball made of three pictures: the whole one and two halves. RollOut must come first,
 * since it sets the pictures for the machine's rarity and shows the whole ball. Burst then hides
 * that, plays the confetti and throws the halves apart. The nodes are kept and used again for the
 * next ball, so both methods reset what the last one left.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>The ball with the cards in it. It hops out of the machine into the middle of the screen, wobbles, and bursts.</summary>
sealed class MysteryBall : Component
{
    const float HopSeconds = 0.75f, Size = 420;

    static readonly ParticleEffect confetti = Effects.Confetti with { Burst = 70, Fan = 360, Speed = (3, 9) };

    Node whole = null!, top = null!, bottom = null!;
    Particles sparks = null!;

    public static MysteryBall AddTo(Node canvas)
    {
        var node = canvas.AddFrame("MysteryBall").Node;
        var ball = new MysteryBall { sparks = node.AddStage("Sparks").Add(new Particles(confetti) { StartsByItself = false }) };
        Node Part(string name)
        {
            // This picture is a placeholder until RollOut sets the right one; the part stays
            // inactive until then.
            var image = node.AddImage("ui/balls/common", size: new(Size), name: name);
            (image.TakesTouches, image.Node.Active) = (false, false);
            return image.Node;
        }
        (ball.bottom, ball.top, ball.whole) = (Part("Bottom"), Part("Top"), Part("Whole"));
        return node.Add(ball);
    }

    public void RollOut(Banner from)
    {
        var name = "ui/balls/" + from.Rarity.ToString().ToLowerInvariant();
        foreach (var (part, end) in ((Node, string)[])[(whole, ""), (top, "-top"), (bottom, "-bottom")])
            part.Require<Image>().Picture = Picture.Load(name + end);
        whole.Active = true;
        // Puts the ball over the machine's chute, although the two lie under different canvases.
        // The jump below then ends at the middle of its own frame.
        whole.WorldPosition = Interface.PlaceFor(whole, Interface.PlaceOnScreen(from.Chute));
        whole.Rotation = 0;
        AudioController.PlaySound("sfx_jumping_ball");
        whole.ScaleTo(1, HopSeconds).From(new(0.2f)).With(Ease.OutSine);
        whole.TurnBy(-360, HopSeconds).With(Ease.OutSine);
        whole.JumpTo(default, 260, 1, HopSeconds).OnDone(() =>
        {
            AudioController.PlaySound("sfx_open_the_ball");
            whole.PunchScale(new Vector2(0.14f, -0.14f), 0.35f, 3);
            // Starts on landing at 0.75 seconds and would last until 2.05. The panel usually
            // bursts the ball at about 2 seconds: 1.5 of delay and 0.5 of fading in.
            whole.PunchRotation(14, 1.3f, 9);
        });
    }

    public void Burst()
    {
        AudioController.PlaySound("sfx_confetti_explosion");
        sparks.Play();
        whole.Active = false;
        Throw(top, new(90, 900), -200);
        Throw(bottom, new(-60, -1000), 60);
    }

    /// <summary>
    /// Starts from the middle each time, because the last burst left the half far outside, and
    /// hides it again after the flight.
    /// </summary>
    static void Throw(Node half, Vector2 to, float turn)
    {
        half.Active = true;
        (half.Position, half.Rotation) = (default, 0);
        half.TurnBy(turn, 0.6f);
        half.MoveLocalTo(to, 0.6f).With(Ease.InSine).OnDone(() => half.Active = false);
    }
}
