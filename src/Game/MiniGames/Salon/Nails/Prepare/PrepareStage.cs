using Game.MiniGames.Salon.Nails.Hand;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>The things on the desk that all stages share.</summary>
sealed record PrepareTable(HandAndNailController Hand, TrayController Tray, ActionCamera Camera, FingerController Lesson, Node Marker)
{
    /// <summary>The place of the cream, in the middle of the back of the hand.</summary>
    public static readonly Vector2 Cream = new(0.3f, -3.1f);
}

/// <summary>The base of the preparation's stages. A stage's icon at the left edge fills with its progress.</summary>
abstract class PrepareStage(PrepareTable table, PrepareProcess process, int lesson) : TrayStep(table.Tray, table.Lesson, process, lesson)
{
    protected PrepareTable Table => table;

    protected override async Task Play()
    {
        await base.Play();
        Pass();
    }

    protected void ShowProgress(float share) => UI?.FillToNextIngredient(process, share);

    /// <summary>Marks the place where to work.</summary>
    protected void Mark(Node place)
    {
        table.Marker.Active = true;
        table.Marker.WorldPosition = place.WorldPosition;
    }

    protected void Unmark() => table.Marker.Active = false;
}
