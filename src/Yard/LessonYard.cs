/*
 * Build makes the door twice, as a closed pair of halves and as a pair drawn ajar through a mask,
 * and gives both to DoorMaskView. Two buttons call its ShowMask and HideMask, and a third ends the
 * first game and shows whether that was notified.
 */
using Game.Reception.Lessons;
using Spares.Reception.Lessons;

namespace Yard;

/// <summary>
/// Pieces that lessons use beside the finger: a door that is masked while the screen is dark, and the end of the first game.
/// </summary>
public sealed class LessonYard : Scene
{
    /// <summary>
    /// Closed halves are centred at -0.7 and 0.7. Ajar moves each outwards by 0.7, to -1.4 and 1.4.
    /// </summary>
    const float HalfWidth = 1.4f, Ajar = 0.7f;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE"), Size = 3 });
        // The opening is 2.8 wide, from -1.4 to 1.4, so the parts of the ajar halves pushed beyond
        // it are cut off.
        var mask = Root.Add("Opening").Add(Mask.Rectangle(new(2 * HalfWidth, 3.72f)));
        mask.Node.Add(new Sprite("floor1/doors-outside", order: 0));
        var closed = Root.Add("Closed");
        AddHalf(closed, "left", -HalfWidth / 2);
        AddHalf(closed, "right", HalfWidth / 2);
        var door = Root.Add(new DoorMaskView
        {
            doormask_left = AddHalf(Root, "left", -HalfWidth / 2 - Ajar, mask),
            doormask_right = AddHalf(Root, "right", HalfWidth / 2 + Ajar, mask), doorNoMask = closed, mask = mask.Node,
        });
        var game = Root.Add(new FirstGameTutorialHelper());

        var canvas = Root.AddCanvas().Node;
        canvas.AddButton("ui/buttons/pill-primary", text: "Mask", position: new(-520, 120), size: new(420, 140), at: At.Bottom,
            clicked: door.ShowMask);
        canvas.AddButton("ui/buttons/pill-primary", text: "No mask", position: new(-60, 120), size: new(420, 140), at: At.Bottom,
            clicked: door.HideMask);
        var star = canvas.AddImage("ui/win/star", new(760, 120), new(130, 130), At.Bottom);
        star.Node.Active = false;
        canvas.AddButton("ui/buttons/pill-positive", text: "End game", position: new(440, 120), size: new(420, 140),
            at: At.Bottom, clicked: () =>
        {
            game.DebugCompleteGame();
            // Read after the game is completed, so the star reports the result of this very press.
            star.Node.Active = game._hasNotified;
        });
    }

    /// <summary>
    /// Without a mask the half is drawn whole, as the closed pair is.
    /// </summary>
    static Node AddHalf(Node parent, string side, float x, Mask? mask = null) =>
        parent.Add(side, new(x, 0)).Add(new Sprite($"floor1/doors-{side}", order: 1) { Mask = mask }).Node;
}
