/*
 * Builds the painting half of the manicure and wires its parts together; the play itself runs in
 * PaintSceneController. Hand, camera, category bar, game controller and lesson are created first
 * because that controller takes them in its constructor, while the panels, buttons and palette are
 * handed over as properties.
 */
using Game.MiniGames.Salon.Nails.Hand;
using Game.MiniGames.Salon.Nails.Paint;
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails;

/// <summary>The second half of the manicure: polish, glitter, stencils, stickers and stones, nail by nail under a magnifier.</summary>
public sealed class PaintScene : Scene
{
    protected override void Build()
    {
        PaintStock.LayOut();
        var camera = ActionCamera.AddTo(Root, Desk, View);
        Root.Add(new RandomMusicPlayer("nails"));
        var hand = HandAndNailController.AddTo(Root);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        ThinBannerComponent.AddTo(Root, delay: 0);
        var bar = CategoryBar.AddTo(canvas, NailKit.Shelves, "Nails");
        canvas.AddCounterBeside(bar.Mover);
        var finish = ApplyButton.AddAlone(canvas, "Finish");
        // Declared before it is assigned, because the clear button and the game controller refer
        // to it but are built earlier. Their lambdas read the variable only when called; until the
        // assignment below, HasWork yields null.
        PaintSceneController? painting = null;
        var clear = canvas.AddButton("ui/buttons/round-neutral", "icons/sponge", position: new(-120, -110), at: At.TopRight,
            name: "ClearAll", clicked: () => painting!.AskToClear()).Node;

        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Nails,
            VisitorTask = Scenes.Prepare, HasWork = () => painting?.HasWork,
        });
        var lesson = Root.Add(new FingerController("paintTutorialStep", finishedFrom: 6));
        painting = Root.Add(new PaintSceneController(hand, camera, bar, game, lesson)
        {
            ApplyForAll = AskPanel.AddTo(canvas, "ApplyForAll"), ClearAll = AskPanel.AddTo(canvas, "ClearNails", clears: true),
            ClearButton = clear, Finish = finish,
            Palette = ColorsPalitraController.AddTo(canvas),
        });
    }
}
