namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>The icons at the left edge.</summary>
enum BarberSign { Cape, Hair, Foam, Wash, Dry, Curlers, Dye }

/// <summary>The base of the child's steps at the barber's.</summary>
/// <param name="lesson">The step's number in the lesson.</param>
abstract class BarberStep(BarberController barber, BarberSign sign, int lesson) : TrayStep(barber.Tray, barber.Lesson, sign, lesson)
{
    protected BarberController Barber => barber;
    protected Guest Guest => barber.Guest;

    /// <summary>Adds a tool beside the doll, because a panel takes the tray's place. The tool comes to the finger.</summary>
    protected Node Stand(string picture, Vector2 at, Vector2 grip = default)
    {
        var tool = BarberScene.Art.Put(Node.Scene!.Root, picture, at, order: 60).Node;
        tool.Add(new Sponge { ComesToFinger = true, IsChosen = true, Grip = grip });
        tool.ScaleTo(tool.Scale, 0.3f).From(Vector2.Zero).With(Ease.OutBack);
        return tool;
    }
}
