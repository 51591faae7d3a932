using Game.MiniGames.Salon.Nails.Hand;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>What stands on the desk while the nails are prepared, for all stages.</summary>
sealed record PrepareTable(HandAndNailController Hand, TrayController Tray, ActionCamera Camera, FingerController Lesson, Node Marker)
{
    /// <summary>In the middle of the back of the hand.</summary>
    public static readonly Vector2 Cream = new(0.3f, -3.1f);
}

/// <summary>One stage of the preparation. Its sign at the left edge fills as it goes on.</summary>
abstract class PrepareStage(PrepareTable table, PrepareProcess process, int lesson) : TrayStep(table.Tray, table.Lesson, process, lesson)
{
    protected PrepareTable Table => table;

    protected override async Task Play()
    {
        await base.Play();
        Pass();
    }

    protected void ShowProgress(float share) => UI?.FillToNextIngredient(process, share);

    /// <summary>Shows where to work.</summary>
    protected void Mark(Node place)
    {
        table.Marker.Active = true;
        table.Marker.WorldPosition = place.WorldPosition;
    }

    protected void Unmark() => table.Marker.Active = false;
}
