/*
 * Takes the tube from the tray to a drop zone on the line, then lets Squeeze move it along the
 * drawn path while a mask uncovers the cream behind it. The child's part ends with the drag; the
 * laying runs by itself. The tube and tray are then put away.
 */
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Lets the child bring the tube to the dotted line, along which it then lays its cream.</summary>
sealed class LayCream(PrepareTable table) : PrepareStage(table, PrepareProcess.CREMA_BOTTLE, lesson: 2)
{
    const float Seconds = 2;

    protected override async Task Work()
    {
        await Table.Camera.MoveByPresetAsync(ActionCameraPreset.Around(new(0, -1.1f), View.Bounds.Size, 0.6f));
        // SplashCream finds this node by its name and destroys it, so the line stays on the hand
        // when this stage ends.
        var line = Table.Hand.Node.Scene!.Root.Add("CremaLine", PrepareTable.Cream);
        var hint = Art.Put(line, "cream-hint", order: 10);
        hint.Node.PunchScale(0.1f, 0.6f, 3);
        var tube = (await Bring(2)).Require<DragToZone>();
        var place = DragZoneObject.AddTo(line, default, new BoxCollider(5.4f, 2.4f));
        await Drag(tube, place);
        Lesson.StopTutorial();
        hint.FadeTo(0, 0.3f);
        await Squeeze(tube.Node, line);
        ShowProgress(1);
        await tube.Node.MoveBy(new(4, 3), 0.2f);
        tube.Node.Active = false;
        Table.Tray.ShowTray(false);
    }

    /// <summary>Moves the tube along the line, and shows the cream under its nozzle.</summary>
    static async Task Squeeze(Node tube, Node line)
    {
        var way = Art.Points("cream-line", "way");
        var cream = Art.Put(line, "cream-line", order: 11);
        var shown = line.Add("Shown").Add(Mask.Rectangle(new(1, 4)));
        cream.Mask = shown;
        // Keeps the mask's left end at -3.1 and moves its right end to x: for x = 0 it is 3.1 wide
        // with its centre at -1.55. The minimum of 0.01 keeps the width above zero.
        void Show(float x)
        {
            shown.Node.Scale = new(MathF.Max(0.01f, x + 3.1f), 1);
            shown.Node.X = (x - 3.1f) / 2;
        }
        // Hides the cream before the tube sets off, since the first update comes only once the
        // laying begins.
        Show(-3.1f);
        await tube.MoveTo(line.PointToWorld(way[0]), 0.2f);
        AudioController.PlaySound("sfx_sawing_nails");
        var laying = tube.MoveAlong([.. way.Select(line.PointToWorld)], Seconds).With(Ease.Linear)
            .OnUpdate(() => Show(line.FromWorld(tube.WorldPosition).X));
        tube.PunchScale(0.06f, Seconds, 8);
        await laying;
        cream.Mask = null;
    }
}
