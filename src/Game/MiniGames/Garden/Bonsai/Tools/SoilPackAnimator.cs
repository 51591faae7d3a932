/*
 * Plays the whole pouring as one awaited sequence, in which the steps without an await overlap the
 * next one.
 */
namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>Turns the bag over, squeezes it twice, and puts it upright again.</summary>
sealed class SoilPackAnimator : DragNDropAnimator
{
    const float Angle = 140, DropAngle = 158, Squeeze = 0.38f;

    public override async Task AnimateInteraction(Vector2 place)
    {
        var soil = Node.Add("Soil", new(-0.62f, -1.1f)).Add(new Particles(BonsaiEffects.Soil, order: -1));
        // Keeps the soil in until the bag is tipped.
        soil.Stop();
        Node.MoveTo(place + new Vector2(0.62f, 2.4f), 0.5f).With(Ease.OutSine);
        await Graphics.TurnTo(Angle, 0.5f).With(Ease.InOutSine);
        soil.Play();
        Graphics.TurnTo(DropAngle, 2 * Squeeze).With(Ease.InSine);
        // Four passes of 0.38 s make two squeezes and end at the starting scale; the further tilt
        // takes only the first two passes.
        await Graphics.ScaleTo(new Vector2(0.86f, 1.08f), Squeeze).Loop(4, LoopMode.BackAndForth);
        soil.Stop();
        await Delay.Seconds(0.75f);
        Graphics.TurnTo(0, 0.5f).With(Ease.InOutSine);
    }
}
