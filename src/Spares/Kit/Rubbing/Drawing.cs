namespace Spares.Kit.Rubbing;

/// <summary>
/// A hidden picture that comes out where the finger rubs, with a ragged rim. When enough of it is out, the finished picture fades in. The
/// scene calls <see cref="CheckPosition"/> while something rubs, and <see cref="CheckProgress"/> when it may be done.
/// </summary>
/// <param name="hidden">What comes out under the finger.</param>
/// <param name="final">What fades in at the end.</param>
public sealed class Drawing(Picture hidden, Picture final) : Component
{
    const int MostRagged = 20;
    const float FadeSeconds = 2;

    Sprite originalBGImage = null!;
    PaintingTexture texture = null!;

    /// <summary>Of the finger, in pixels of the picture.</summary>
    public int Radius { get; init; } = 60;

    /// <summary>The share that has to be out, in percent.</summary>
    public float ErasePercent { get; init; } = 70;

    public int SortingOrder { get; init; }

    /// <summary>What shows the shape before it is there. The pen shows it while it is held.</summary>
    public Node? Contur { get; init; }

    public CustomPen? Pen { get; init; }

    public bool Completed { get; private set; }

    public event Action? OnComplete;

    /// <summary>How much has come out, in percent.</summary>
    public float GetPercent => texture.Progress * ErasePercent;

    protected override void OnCreate()
    {
        texture = Node.Add("Rubbed").Add(new PaintingTexture { FinishShare = ErasePercent / 100 });
        texture.Node.Add(new Sprite { SortingOrder = SortingOrder });
        texture.SetColorMas(hidden);
        originalBGImage = Node.Add("Final").Add(new Sprite(final, SortingOrder + 1) { Tint = Color.Clear });
        if (Pen == null || Contur == null) return;
        Contur.Active = false;
        Pen.OnMouseDownEvent += () => Contur.Active = !Completed;
        Pen.OnMouseUpEvent += () => Contur.Active = false;
    }

    /// <summary>Brings it onto the stage, with its pen as long as there is something left to rub.</summary>
    public void Show()
    {
        Node.Active = true;
        Pen?.Deactivate(!Completed);
    }

    public void Hide() => Node.Active = false;

    /// <summary>Rubs at a place of the world.</summary>
    /// <returns>False if the place isn't on the picture, or can't be seen.</returns>
    public bool CheckPosition(Vector2 world)
    {
        var place = Vector2.Abs(texture.Node.FromWorld(world)) * 200;
        if (Camera.Main?.View.Contains(world) != true || place.X > hidden.Size.X || place.Y > hidden.Size.Y) return false;
        texture.Radius = Radius - Chance.Range(1, MostRagged);
        if (texture.Radius <= 0) return true;
        texture.EndStroke();
        texture.ChangeTextureForPainting(world);
        return true;
    }

    /// <summary>Ends it, once, if enough has come out.</summary>
    public void CheckProgress()
    {
        if (Completed || !texture.IsFinished) return;
        Completed = true;
        Finish();
        Pen?.Hide();
        OnComplete?.Invoke();
    }

    /// <summary>Shows the finished picture.</summary>
    public void Finish()
    {
        texture.Node.Active = false;
        if (Contur != null) Contur.Active = false;
        originalBGImage.FadeTo(1, FadeSeconds).From(0).With(Ease.Linear);
    }
}
