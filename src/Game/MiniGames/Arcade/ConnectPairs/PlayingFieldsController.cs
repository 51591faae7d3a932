/*
 * Builds all fields at the start, shuffles them once and keeps at most one active; SetNextField
 * steps through that order and wraps round.
 */
namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Shows one field after the other, in a new order each time.</summary>
sealed class PlayingFieldsController : Component
{
    readonly List<Node> fields = [];
    int index;

    protected override void OnCreate()
    {
        foreach (var field in PlayingField.All) fields.Add(field.AddTo(Node));
        Chance.Shuffle(fields);
        foreach (var field in fields.Skip(1)) field.Active = false;
    }

    public void Hide() => fields[index].Active = false;

    public void SetNextField()
    {
        // Hides the field at the old index, so it must run before the index moves on.
        Hide();
        index = (index + 1) % fields.Count;
        fields[index].Active = true;
        foreach (var thing in fields[index].Children) thing.DoJelly();
    }
}
