/*
 * Shows one recipe step as a face whose picture and size change with the step's state, under a
 * badge whose active flag alone records that the step is done.
 */
namespace Common.Kit.Recipes;

/// <summary>The icon of one step: still to do, the present one, or done.</summary>
public sealed class StageIcon : Component
{
    const float Size = 128, NowSize = 144, PictureSize = 66;

    Image face = null!;
    Node badge = null!;

    /// <summary>The value that stands for this step in the game's own list of steps.</summary>
    public int Id { get; init; }

    /// <summary>
    /// DefaultUIService passes over done icons by this when several share an Id, so ticking the
    /// same step twice reaches its second icon.
    /// </summary>
    public bool IsPassed => badge.Active;

    public static StageIcon AddTo(Node parent, int id, string picture, Vector2 position)
    {
        var face = parent.AddImage("ui/progress/step-todo", position, new(Size), name: $"Stage{id}");
        var icon = face.Node.AddImage(picture, size: new(PictureSize));
        icon.KeepsShape = true;
        var badge = face.Node.AddImage("ui/progress/badge-done", new(40, -40));
        foreach (var image in (Image[])[face, icon, badge]) image.TakesTouches = false;
        badge.Node.Active = false;
        return face.Node.Add(new StageIcon { Id = id, face = face, badge = badge.Node });
    }

    public void SetAsNeedToPass()
    {
        badge.Active = false;
        Show("todo", Size);
    }

    public void SetAsPassed()
    {
        badge.Active = true;
        badge.PunchScale(0.5f, 0.5f, vibrato: 4, elasticity: 0.5f);
        // Also brings an icon that was current back from 144 to 128.
        Show("done", Size);
    }

    public void SetAsCurrentInteracted(bool selected)
    {
        // A done icon keeps its look here, since SetIngredientAsCurrentHandled calls this on every
        // icon, whichever step is current.
        if (badge.Active) return;
        Show(selected ? "now" : "todo", selected ? NowSize : Size);
        if (selected) Node.PunchScale(0.25f, 0.5f, vibrato: 4, elasticity: 0.5f);
    }

    void Show(string look, float size)
    {
        face.Picture = Picture.Load("ui/progress/step-" + look);
        face.Frame.Size = new(size);
    }
}
